import type { SettlementStatementItem } from '@/services/endpoints/statements.records'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'

type Period = Pick<SettlementStatementItem, 'settlementStartTime' | 'settlementEndTime'>

/** "2024 03/01-/03/31" */
export const shortPeriod = ({ settlementStartTime: start, settlementEndTime: end }: Period) =>
  start && end ? `${getMoment(start, 'YYYY MM/DD')}-${getMoment(end, '/MM/DD')}` : MISSING

/** Both days as "YYYY/MM/DD". */
export const writeDays = (begin: string | null | undefined, end: string | null | undefined, joint = '～') =>
  begin && end ? [begin, end].map((date) => getMoment(date, 'YYYY/MM/DD')).join(joint) : MISSING

/** "2024/03/01～2024/03/31" */
export const fullPeriod = ({ settlementStartTime, settlementEndTime }: Period) =>
  writeDays(settlementStartTime, settlementEndTime)
