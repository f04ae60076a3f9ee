import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { useWorkspace } from '@/workspace/useWorkspace'
import { GuaranteedStations } from './GuaranteedStations'
import { guaranteeLooks } from './looks'

/** Whether what was guaranteed for the user's stations is generated in time. */
export default function PowerGenerationEveluation() {
  const look = guaranteeLooks[useWorkspace().id]
  const [request, load] = useLoad(useApi().guarantee.currMonthProgresses)
  const scope = request.data && (request.data.data ?? {})
  const hasStations = entriesOf(scope?.stationIds).length > 0
  return (
    <PageContainer title={look.title} safeAreaShown barStyle="dark-content">
      {!scope && <LoadState request={request} onRetry={load} />}
      {scope && (hasStations ? <GuaranteedStations scope={scope} look={look} /> : <Empty desc="暂无数据" />)}
    </PageContainer>
  )
}
