import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import background from '@/assets/img/home/bg-powermonitor.png'
import { CardBoundary } from '@/components/home/CardBoundary'
import { HomeTop, UnderClock } from '@/components/home/HomePage'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { SurveyBanner } from '@/components/home/SurveyBanner'
import { useHomeRefresh } from '@/components/home/useHomeRefresh'
import { LoadFrame } from '@/components/page/LoadFrame'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { useClearHeader } from '@/components/page/useClearHeader'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { allSettled } from '@/utils/allSettled'
import { MoreAppsButton } from '../MoreAppsButton/MoreAppsButton'
import { SwitchAppModal } from '../SwitchAppModal/SwitchAppModal'
import { ParkStationCards } from './ParkStationCards'
import { PowerMonitorInfoBanner } from './PowerMonitorInfoBanner'

/** Energy and carbon of the parks. */
export function PowerMonitorHome() {
  const { home } = useApi()
  const [totals, loadTotals] = useRequest(home.powerMonitorInfo)
  const [stations, loadStations] = useRequest(home.powerMonitorStationCard)
  const load = useCallback(() => allSettled([loadTotals(), loadStations()]), [loadTotals, loadStations])
  const { refreshing, failed, refresh } = useHomeRefresh(load)
  const { scrolled, watch } = useClearHeader()

  return (
    <>
      <ParkStationCards request={stations} refreshing={refreshing} failed={failed} onRefresh={refresh} onScroll={watch}>
        <HomeTop background={background}>
          <SwitchAppModal />
          {totals.data || totals.error ? (
            <LoadFrame request={totals} onRetry={refresh}>
              <PowerMonitorInfoBanner data={totals.data?.data} />
            </LoadFrame>
          ) : (
            <View style={styles.loading}>
              <LoadingIcon type="lottie" size="large" theme="light" />
            </View>
          )}
          <CardBoundary>
            <SurveyBanner />
          </CardBoundary>
          <View style={homeCardStyles.column}>
            <MoreAppsButton />
          </View>
        </HomeTop>
      </ParkStationCards>
      {scrolled && <UnderClock background={background} />}
    </>
  )
}

const styles = StyleSheet.create({
  // As high as the banner that comes in its place.
  loading: { alignItems: 'center', justifyContent: 'center', height: 245 },
})
