import { ScrollView } from 'react-native'
import type { MonitorProps } from '@/components/monitor/types'
import { Empty } from '@/components/page/Empty'
import { lazyPart } from '@/components/page/lazyScreen'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { groups } from '@/services/endpoints/groups'
import { useStationRights } from '@/store/useStationRights'
import { Dimension } from '@/theme'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { entriesOf } from '@/utils/entriesOf'
import { useWorkspace } from '@/workspace/useWorkspace'

export type MonitorParams = Pick<MonitorProps, 'stationId' | 'stationName' | 'systemId' | 'systemName'>

const RunMonitor = lazyPart(() => import('@/components/monitor/Monitor'))

/** Where a monitor shows one system, the station tells which there are and what the user may see of them. */
const heads = { '3.0': groups['3.0'].stationHome.basic, '2.0': undefined }

/** How a station runs, as a page of its own. */
export default function Monitor() {
  const site = useParams<'Monitor'>()
  const endpoint = heads[useWorkspace().id]
  const [head] = useLoad(endpoint, endpoint && site.stationId ? { stationId: site.stationId } : null)
  const { permissions, systemList } = head.data?.data ?? {}
  useStationRights(permissions)
  const first = entriesOf(systemList).find(({ systemType }) => systemType === SYSTEM_TYPE_ENUM.DistributedPV)
  return (
    <PageContainer title="运行监控">
      {site.stationId ? (
        <ScrollView contentContainerStyle={{ padding: Dimension.marginMedium }}>
          <RunMonitor {...site} {...(!site.systemId && first)} />
        </ScrollView>
      ) : (
        <Empty />
      )}
    </PageContainer>
  )
}
