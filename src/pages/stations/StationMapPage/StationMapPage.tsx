import { useMemo, useState } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import arrow from '@/assets/img/components/icon-back.png'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { WebContent } from '@/components/page/WebContent'
import { environments } from '@/config/environment'
import { useGoBack } from '@/hooks/useGoBack'
import { useLoad } from '@/hooks/useLoad'
import type { MapStation } from '@/services/endpoints/stations.records'
import { useApi } from '@/services/useApi'
import { Colors, scaleFont } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { useWorkspace } from '@/workspace/useWorkspace'
import { StationTotals } from './StationTotals'
import { totalsOf } from './totals'

/** All stations of the user on a map, and what those bring together that he looks at. */
export default function StationMapPage() {
  const { protocolUrl } = environments[useWorkspace().id]
  const [{ data: answer, loading, error }, load] = useLoad(useApi().stations.map)
  const stations = useMemo(() => answer && entriesOf(answer.data?.dataList), [answer])
  const script = useMemo(() => stations && handOver(stations), [stations])
  const [seen, setSeen] = useState<MapStation[]>()

  return (
    <PageContainer headerShown={false} barStyle="dark-content">
      {stations ? (
        <>
          <WebContent
            source={{ uri: `${protocolUrl}MapPage` }}
            injectedScript={script}
            // A page that begins anew shows all of them.
            onLoadEnd={() => setSeen(undefined)}
            onMessage={(text) => setSeen((last) => stationsIn(text) ?? last)}
          />
          <StationTotals totals={totalsOf(seen ?? stations)} station={seen?.length === 1 ? seen[0] : undefined} />
        </>
      ) : (
        <LoadState request={{ loading, error }} onRetry={load} />
      )}
      <BackButton />
    </PageContainer>
  )
}

/** Milliseconds that the page takes after it has loaded until it hears messages. */
const PAGE_STARTS = 500

function handOver(stations: readonly MapStation[]) {
  const data = stations.map((station) => ({ ...station, lnglat: station.lngLat }))
  return `setTimeout(() => window.postMessage(${JSON.stringify({ type: 'mapView', data })}, '*'), ${PAGE_STARTS})`
}

/** The stations that the page names. It may also say something that is not meant for this screen. */
function stationsIn(text: string): MapStation[] | undefined {
  try {
    const message: unknown = JSON.parse(text)
    return Array.isArray(message) ? entriesOf<MapStation>(message) : undefined
  } catch {
    return undefined
  }
}

function BackButton() {
  const { top } = useSafeAreaInsets()
  return (
    <Pressable
      role="button"
      aria-label="返回"
      onPress={useGoBack()}
      style={[styles.back, { top: Math.max(scaleFont(44), top + 8) }]}
    >
      <Image source={arrow} fadeDuration={0} style={styles.arrow} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  back: {
    position: 'absolute',
    left: 16,
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(11, 42, 85, 0.12)',
  },
  arrow: { width: 9, height: 18 },
})
