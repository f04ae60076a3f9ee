import { useHeaderHeight } from '@react-navigation/elements'
import { useMemo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Tabs, type TabsItem } from '@/components/basic/Tabs'
import { lazyPart } from '@/components/page/lazyScreen'
import { PageContainer } from '@/components/page/PageContainer'
import { configAssets } from '@/config/brand'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { Dimension } from '@/theme'
import { MISSING } from '@/utils/number'
import { MonitorTab } from './MonitorTab'
import { ScrollContext } from './ScrollContext'

export interface AssetDetailParams {
  id: string
  name?: string
  /** The tab shown first. */
  targetPage?: 'stationInfo' | 'monitor'
  /** Where the first tab is scrolled to, in points. */
  scrollTo?: number
}

const tabs: readonly TabsItem[] = [
  { key: 'stationInfo', label: '收益', url: 'tab1', component: lazyPart(() => import('../StationInfo/StationInfo')) },
  { key: 'monitor', label: '运行', url: 'tab2', component: MonitorTab },
]

const days = { beforeTodayCount: 6, beginDate: '', endDate: '' }

/** A station as its owner sees it: what it earns, and how it runs. */
export default function AssetDetail() {
  const { id, name, targetPage, scrollTo = 0 } = useParams<'AssetDetail'>()
  const [weather] = useLoad(useApi().stationinfo.weather, id ? { stationId: id, ...days } : null)
  const daily = weather.data?.data?.dataList
  const station = useMemo(
    () => ({ stationId: id, stationName: name, anchor: scrollTo, weather: daily }),
    [id, name, scrollTo, daily],
  )
  return (
    <PageContainer
      title={name || MISSING}
      headerTransparent
      headerTitleAlign="left"
      returnTitleStyle="light"
      barStyle="light-content"
    >
      <Image source={configAssets.headerImg} fadeDuration={0} style={styles.background} />
      <View style={[styles.tabs, { marginTop: useHeaderHeight() }]}>
        <ScrollContext value={station}>
          <Tabs tabs={tabs} activeKey={targetPage} contentStyle={styles.content} />
        </ScrollContext>
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, width: '100%', height: (Dimension.deviceW * 296) / 375 },
  tabs: { flex: 1 },
  // Cards scroll to the lower edge of the screen.
  content: { paddingBottom: 0 },
})
