import type { SettlementDetail } from '@/services/endpoints/statements.records'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'
import { DescriptionCard } from '../statement/DescriptionCard'
import { looks } from './looks'

export const FactsCard = ({ statement }: { statement: SettlementDetail }) => (
  <DescriptionCard
    title={looks[useWorkspace().id].titleOf(statement)}
    facts={[
      { title: '用能企业名称：', content: statement.customName },
      { title: '用户号：', content: MISSING },
      { title: '协议名称：', content: statement.agreementName },
      { title: '出票日期：', content: getMoment(statement.settlementTicketTime, 'YYYY/MM/DD') },
      ...(statement.investorCompany ? [{ title: '项目公司：', content: statement.investorCompany }] : []),
    ]}
  />
)
