import { StyleSheet, View } from 'react-native'
import type { MonitorProps } from '@/components/monitor/types'
import { lazyPart } from '@/components/page/lazyScreen'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { CleaningLink } from './CleaningLink'
import { hasCleaningNews } from './cleaning'
import { TopologyLink } from './TopologyLink'

const Monitor = lazyPart(() => import('@/components/monitor/Monitor'))

/** How a PV system runs; without one, the whole station. */
export function PvSystemCard(props: MonitorProps) {
  const { stationId, stationName, systemId, systemName } = props
  const { pvMonitor, dust } = useApi()
  const [cleaning] = useLoad(
    systemId ? pvMonitor.cleanRecommends : dust.cleanRecommends,
    systemId ? { id: systemId } : { station_id: stationId },
  )
  const advice = cleaning.data?.data
  const hasNews = hasCleaningNews(advice)
  return (
    <View style={styles.cards}>
      <View style={styles.links}>
        <TopologyLink systemId={systemId} systemName={systemName} stationId={stationId} narrow={hasNews} />
        {advice && hasNews && <CleaningLink advice={advice} stationId={stationId} stationName={stationName} />}
      </View>
      <Monitor {...props} />
    </View>
  )
}

const styles = StyleSheet.create({ cards: { gap: 16 }, links: { flexDirection: 'row', gap: 8 } })
