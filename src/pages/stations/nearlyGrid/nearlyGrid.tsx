import { useNavigation } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import arrow from '@/assets/img/components/icon-back.png'
import background from '@/assets/img/station-run/grid-bg.png'
import { DropdownGround, DropdownSelect } from '@/components/form/DropdownSelect'
import { BusinessList } from '@/components/list/BusinessList'
import { BACK_BUTTON_WIDTH, HEADER_EDGE, HeaderLeft } from '@/components/page/HeaderLeft'
import { headerTitleStyle } from '@/components/page/header/titleStyle'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useLoad } from '@/hooks/useLoad'
import type { QueryCondition } from '@/services/endpoints/paging'
import type { NearlyGridStation } from '@/services/endpoints/stations.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, Dimension } from '@/theme'
import { StatCard } from './StatCard'
import { StationItemCard } from './StationItemCard'

/** Months before the present one. */
const periods = [
  { label: '近一个月', value: '1' },
  { label: '近三个月', value: '3' },
  { label: '近六个月', value: '6' },
]

const runStatuses = [
  { label: '全部', value: 'all' },
  { label: '调试中', value: 'adjusting' },
  { label: '运行中', value: 'running' },
]

/** The stations that were connected to the grid not long ago. */
export default function NearlyGrid() {
  const { top } = useSafeAreaInsets()
  const [, loadStations] = useRequest(useApi().nearlyGrid.index)
  const [recentMonth, setRecentMonth] = useState('3')
  const [runStatus, setRunStatus] = useState('all')
  const isAdjusting = runStatus === 'all' ? undefined : runStatus === 'adjusting'
  const queryConditions = useMemo(() => conditionsFor(recentMonth, isAdjusting), [recentMonth, isAdjusting])

  return (
    <PageContainer headerShown={false} barStyle="dark-content" backgroundColor="#F2F6FB">
      <DropdownGround style={styles.page}>
        <Image source={background} fadeDuration={0} resizeMode="stretch" style={styles.background} />
        <View style={{ height: top }} />
        <Header />
        <View style={styles.choices}>
          <DropdownSelect {...look} options={periods} defaultValue={recentMonth} onChange={setRecentMonth} />
          <DropdownSelect {...look} options={runStatuses} defaultValue={runStatus} onChange={setRunStatus} />
        </View>
        <Summary recentMonth={recentMonth} isAdjustingFlag={isAdjusting} />
        <BusinessList
          pagination
          getData={loadStations}
          queryConditions={queryConditions}
          keyExtractor={keyOf}
          renderItem={renderStation}
          contentContainerStyle={styles.rows}
        />
      </DropdownGround>
    </PageContainer>
  )
}

const Header = () => (
  <View style={styles.header}>
    <View style={styles.headerEnd}>
      <HeaderLeft canGoBack={useNavigation().canGoBack()} backImg={arrow} />
    </View>
    <Text role="heading" numberOfLines={1} style={headerTitleStyle}>
      新并网
    </Text>
    <View style={styles.headerEnd} />
  </View>
)

/** What the card says before the first answer. */
const NONE = { nearlyGridStationCount: 0, totalPowerCapacity: 0 }

function Summary(params: { recentMonth: string; isAdjustingFlag?: boolean }) {
  const [request, load] = useLoad(useApi().nearlyGrid.summary, params)
  const last = useLastKnown(request.data)
  const failed = !request.data && request.error !== undefined
  const known = last ? last.data : NONE
  return (
    <LoadFrame request={request} onRetry={load} style={styles.summary}>
      <StatCard {...(failed ? undefined : known)} />
    </LoadFrame>
  )
}

function conditionsFor(recentMonth: string, isAdjusting?: boolean): QueryCondition[] {
  const period: QueryCondition = { column: 'recentMonth', matchType: 'Equals', matchValue: recentMonth }
  if (isAdjusting === undefined) return [period]
  return [period, { column: 'isAdjusting', matchType: 'Equals', matchValue: isAdjusting }]
}

const keyOf = ({ stationId }: NearlyGridStation) => String(stationId)

const renderStation = ({ item }: { item: NearlyGridStation }) => <StationItemCard {...item} style={styles.row} />

const look = { fontSize: 14, fontColor: Colors.txtDark, backgroundColor: Colors.transparent } as const

const styles = StyleSheet.create({
  page: { flex: 1 },
  background: { position: 'absolute', top: 0, width: '100%', height: Dimension.deviceW / 1.282 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: HEADER_EDGE,
  },
  headerEnd: { width: BACK_BUTTON_WIDTH },
  // Their lists open over all that follows.
  choices: { zIndex: 1, flexDirection: 'row', marginTop: 6, marginBottom: 14, paddingHorizontal: 4 },
  summary: { marginHorizontal: 16, marginBottom: 18 },
  rows: { paddingHorizontal: 16, paddingBottom: 24 },
  row: { marginTop: 2, marginBottom: 10 },
})
