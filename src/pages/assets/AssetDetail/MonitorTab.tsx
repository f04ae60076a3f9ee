import { use } from 'react'
import { lazyPart } from '@/components/page/lazyScreen'
import { ScrollContext } from './ScrollContext'

const StationMonitor = lazyPart(() => import('@/components/monitor/StationMonitor'))

export function MonitorTab() {
  const { stationId, stationName } = use(ScrollContext)
  return <StationMonitor stationId={stationId} stationName={stationName} />
}
