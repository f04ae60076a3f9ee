import type { StorageSettlementDetail } from '@/services/endpoints/storageStatement.records'
import { PeriodCard } from './PeriodCard'

/** What came out of the storage, and what that brought. */
export const DischargeCard = ({ statement: { displayData } }: { statement: StorageSettlementDetail }) => (
  <PeriodCard
    title="放电收益"
    rows={displayData?.storageDisplayData?.stationSummary?.dischargeSummaryInfo?.periodInfos}
  />
)
