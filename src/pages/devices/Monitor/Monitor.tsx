import type { MonitorProps } from '@/components/monitor/types'
import { Empty } from '@/components/page/Empty'
import { lazyPart } from '@/components/page/lazyScreen'
import { PageContainer } from '@/components/page/PageContainer'
import { useParams } from '@/hooks/useParams'
import { Dimension } from '@/theme'

export type MonitorParams = Pick<MonitorProps, 'stationId' | 'stationName' | 'systemId' | 'systemName'>

const StationMonitor = lazyPart(() => import('@/components/monitor/StationMonitor'))

/** How a station runs, as a page of its own. */
export default function Monitor() {
  const site = useParams<'Monitor'>()
  return (
    <PageContainer title="运行监控">
      {site.stationId ? <StationMonitor {...site} contentStyle={{ padding: Dimension.marginMedium }} /> : <Empty />}
    </PageContainer>
  )
}
