import type { SheetOption } from '@/components/dialog/ActionSheetOptions'
import type { DevOpsLogRecord } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme/colors'

const REPAIR = 100

/** Types of work that takes some days and is simply done; all others deal with something that went wrong on one day. */
const routine: readonly unknown[] = [300, 400, 410, 420, 500]

export const isRoutine = (maintainType: unknown) => routine.includes(maintainType)

/** Types for which devices are repaired or replaced. */
export const deviceTypes: readonly number[] = [REPAIR, 200]

export const ANY_TYPE = 'all'

export const typeFilter: readonly SheetOption[] = [
  { key: ANY_TYPE, value: '全部' },
  { key: REPAIR, value: '故障检修' },
  { key: 110, value: '告警' },
  { key: 300, value: '设备清洗' },
  { key: 400, value: '定期巡检' },
  { key: 410, value: '安全巡检' },
  { key: 200, value: '设备更换' },
  { key: 500, value: '其他' },
]

export const typeColor = ({ maintainType }: DevOpsLogRecord) =>
  maintainType === REPAIR ? '#F33F52' : Colors.normalStatus

interface DateFact {
  label: string
  value?: string
}

/** When the work was done, or when what went wrong was noticed and solved. */
export function datesOf(log: DevOpsLogRecord, between = '~'): DateFact[] {
  const { maintainType, startTime, endTime, resolvedStr } = log
  if (isRoutine(maintainType))
    return [{ label: '运维日期：', value: endTime ? `${startTime ?? ''}${between}${endTime}` : startTime }]
  const noticed = { label: '发生日期：', value: startTime }
  return resolvedStr === '已解决' && endTime ? [noticed, { label: '解决日期：', value: endTime }] : [noticed]
}
