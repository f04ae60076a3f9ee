import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import background from '@/assets/img/station-run/grid-bg.png'
import { PageContainer } from '@/components/page/PageContainer'
import { useParams } from '@/hooks/useParams'
import { useProductApp } from '@/store/useProductApp'
import { Dimension } from '@/theme'
import { StationsPageDeviceList } from './devices/StationsPageDeviceList'
import { RoofTab } from './RoofTab'
import { StationsPageStationList } from './stations/StationsPageStationList'

const ROOF_TAB_OPTIONS = [
  { key: 'station', label: '场站' },
  { key: 'device', label: '设备' },
] as const

type RoofTabKey = (typeof ROOF_TAB_OPTIONS)[number]['key']

/** Statuses and types to choose in the lists. Each new record lets its list begin anew. */
export interface Preselection {
  stationStatus?: readonly number[]
  deviceStatus?: readonly number[]
  deviceType?: readonly string[]
}

export interface StationsPageParams extends Preselection {
  activeTab?: RoofTabKey
  /** Only with a new value of one of them are the params applied to the open screen. */
  stationRandomKey?: number
  deviceRandomKey?: number
}

/** All stations of the user, and all their devices. */
export default function StationsPage() {
  const { productApp, tab, preselection, choose } = useRoofTab()
  const { top } = useSafeAreaInsets()
  // Above a form it is a screen of its own.
  const isTab = useNavigation().getState()?.type === 'tab'
  return (
    <PageContainer title="场站" headerShown={!isTab} barStyle="dark-content">
      <Image source={background} fadeDuration={0} resizeMode="stretch" style={styles.background} />
      <View style={[styles.page, { paddingTop: isTab ? top + 20 : 20 }]}>
        <RoofTab tabs={ROOF_TAB_OPTIONS} activeKey={tab} onChange={choose} />
        {tab === 'station' ? (
          <StationsPageStationList preselection={preselection} />
        ) : (
          <StationsPageDeviceList key={productApp} preselection={preselection} />
        )}
      </View>
    </PageContainer>
  )
}

/** The tab in front, and what other screens want to see chosen in it. */
function useRoofTab() {
  const { activeTab, stationRandomKey, deviceRandomKey, ...given } = useParams<'StationsPage'>()
  const productApp = useProductApp()
  const opening = `${stationRandomKey} ${deviceRandomKey}`
  const [shown, setShown] = useState({
    opening,
    productApp,
    tab: activeTab ?? 'station',
    preselection: given,
  })

  if (opening !== shown.opening) setShown({ opening, productApp, tab: activeTab ?? shown.tab, preselection: given })
  else if (productApp !== shown.productApp) setShown({ ...shown, productApp, preselection: {} })

  const choose = (tab: RoofTabKey) => {
    // What was wanted of a list is over once the user has left it.
    const left = tab === 'station' ? 'deviceStatus' : 'stationStatus'
    if (tab !== shown.tab) setShown({ ...shown, tab, preselection: { ...shown.preselection, [left]: undefined } })
  }
  return { ...shown, choose }
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, width: '100%', height: Dimension.deviceW / 1.282 },
  page: { flex: 1 },
})
