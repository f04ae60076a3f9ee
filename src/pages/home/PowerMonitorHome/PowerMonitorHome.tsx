import { useFocusEffect } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import background from '@/assets/img/home/bg-powermonitor.png'
import { HomeTop } from '@/components/home/HomePage'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { SurveyBanner } from '@/components/home/SurveyBanner'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { useEvent } from '@/hooks/useEvent'
import { events } from '@/utils/events'
import { MoreAppsButton } from '../MoreAppsButton/MoreAppsButton'
import { SwitchAppModal } from '../SwitchAppModal/SwitchAppModal'
import { ParkStationCards } from './ParkStationCards'
import { PowerMonitorInfoBanner } from './PowerMonitorInfoBanner'

const refreshEvents = [
  'fetchPowerMonitorInfo',
  'fetchPowerMonitorCurveInfo',
  'fetchPowerMonitorModuleInfo',
  'fetchPowerMonitorStationCard',
] as const

const REFRESH_MS = 1500

/** Energy and carbon of the parks. Its parts load by themselves, and again when the home announces a refresh. */
export function PowerMonitorHome() {
  const [ready, setReady] = useState(false)
  const [refreshing, setRefreshing] = useState(false)
  useEffect(() => events.on('fetchPowerMonitorInfoSucceed', () => setReady(true)), [])

  const refresh = useEvent(() => {
    setRefreshing(true)
    // Before that everything is still on its way.
    if (ready) for (const name of refreshEvents) events.emit(name)
  })
  useEffect(() => {
    if (!refreshing) return
    const timer = setTimeout(() => setRefreshing(false), REFRESH_MS)
    return () => clearTimeout(timer)
  }, [refreshing])
  useFocusEffect(
    useEvent(() => {
      if (ready) refresh()
    }),
  )

  return (
    <ParkStationCards refreshing={refreshing} onRefresh={refresh}>
      <HomeTop background={background}>
        <SwitchAppModal />
        {!ready && (
          <View style={styles.loading}>
            <LoadingIcon type="lottie" size="large" theme="light" />
          </View>
        )}
        <PowerMonitorInfoBanner />
        <SurveyBanner />
        <View style={homeCardStyles.column}>
          <MoreAppsButton />
        </View>
      </HomeTop>
    </ParkStationCards>
  )
}

const styles = StyleSheet.create({
  // As high as the banner that comes in its place.
  loading: { alignItems: 'center', justifyContent: 'center', height: 245 },
})
