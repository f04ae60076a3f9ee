import type { StorageSettlementDetail } from '@/services/endpoints/storageStatement.records'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'
import { DescriptionCard } from '../statement/DescriptionCard'

export const FactsCard = ({ statement }: { statement: StorageSettlementDetail }) => (
  <DescriptionCard
    title={statement.displayProjectName}
    facts={[
      { title: '用能企业：', content: statement.customName || MISSING },
      { title: '协议名称：', content: statement.agreementName || MISSING },
      { title: '出票日期：', content: getMoment(statement.settlementTicketTime, 'YYYY/MM/DD') },
    ]}
  />
)
