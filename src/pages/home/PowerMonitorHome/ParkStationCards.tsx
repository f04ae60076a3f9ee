import { useNavigation } from '@react-navigation/native'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { ThinLine } from '@/components/basic/ThinLine'
import { CardBoundary } from '@/components/home/CardBoundary'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Empty } from '@/components/page/Empty'
import { LoadFrame } from '@/components/page/LoadFrame'
import { MyFlatList } from '@/components/pull-refresh/MyFlatList'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import type { OnScroll } from '@/components/pull-refresh/usePullScroll'
import { Text } from '@/components/text/Text'
import { UnifiedIndicatorsValue } from '@/components/text/UnifiedIndicatorsValue'
import type { ParkStationCard } from '@/services/endpoints/home.records'
import type { RequestState } from '@/services/useRequest'
import { Colors } from '@/theme'
import { STATION_STATISTIC_STATUS_MAP } from '@/utils/codes/status/station'
import { unitConvertGenerate, unitConvertPower } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

interface Props {
  request: RequestState<{ dataList?: ParkStationCard[] }>
  refreshing: boolean
  failed: boolean
  onRefresh: () => void
  onScroll: OnScroll
  /** Stands above the cards and scrolls with them. */
  children: ReactElement
}

/** The stations of the parks, each of which opens its page. */
export function ParkStationCards({ request, refreshing, failed, onRefresh, onScroll, children }: Props) {
  return (
    <MyFlatList
      data={entriesOf(request.data?.data?.dataList)}
      keyExtractor={({ stationId }) => String(stationId)}
      renderItem={renderStation}
      ListHeaderComponent={children}
      ListEmptyComponent={
        <LoadFrame request={request} onRetry={onRefresh} style={[homeCardStyles.backing, styles.place]}>
          {request.data && <Empty style={homeCardStyles.card} />}
        </LoadFrame>
      }
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
      refreshControl={
        <MyRefreshControl isFullScreenPullRefresh refreshing={refreshing} failed={failed} onRefresh={onRefresh} />
      }
    />
  )
}

const renderStation = ({ item }: { item: ParkStationCard }) => (
  <CardBoundary>
    <StationCard station={item} />
  </CardBoundary>
)

function StationCard({ station }: { station: ParkStationCard }) {
  const navigation = useNavigation()
  const { stationId, stationName, statusList, firstLevelName, secondLevelName, todayEpTotal } = station
  const tags = entriesOf(statusList).map((status) => <StatusTag key={status} status={status} />)
  return (
    <Card
      noTitle
      style={[homeCardStyles.card, styles.card]}
      blockStyle={styles.block}
      onPress={() => navigation.navigate('StationDetail', { stationId: String(stationId) })}
    >
      <View style={styles.titleRow}>
        <Text numberOfLines={1} style={styles.name}>
          {stationName}
        </Text>
        {tags.length === 1 && tags}
      </View>
      {tags.length > 1 && <View style={styles.wrap}>{tags}</View>}
      <View style={styles.wrap}>
        <Text style={styles.chip}>
          {firstLevelName || MISSING} {secondLevelName || MISSING}
        </Text>
        <Text style={styles.chip}>{capacityText(station)}</Text>
      </View>
      <View style={styles.divider}>
        <ThinLine color={Colors.borderLight} />
      </View>
      <View style={styles.consumption}>
        <Text style={styles.label}>今日负荷总用电量</Text>
        <UnifiedIndicatorsValue
          {...todayEpTotal}
          convert={unitConvertGenerate}
          showUnit
          unitGap={2}
          style={styles.figure}
        />
      </View>
    </Card>
  )
}

function StatusTag({ status }: { status: number }) {
  const look = STATION_STATISTIC_STATUS_MAP[status]
  if (!look) return null
  return <Text style={[styles.tag, { color: look.color, backgroundColor: look.bgColor }]}>{look.label}</Text>
}

/** 装机容量：光1.50MW/储2000.00kWh */
export function capacityText({ pvCapacity, essCapacity }: Pick<ParkStationCard, 'pvCapacity' | 'essCapacity'>): string {
  const pv = unitConvertPower(pvCapacity)
  const ess = unitConvertGenerate(essCapacity)
  if (!pvCapacity && !essCapacity) return `装机容量：${MISSING}`
  return `装机容量：${pvCapacity ? `光${pv.value}${pv.unit}` : ''}${essCapacity ? `/储${ess.value}${ess.unit}` : ''}`
}

const small = { fontSize: 12, lineHeight: 18 }
const tag = { ...small, paddingHorizontal: 6, borderRadius: 2, overflow: 'hidden' } as const

const styles = StyleSheet.create({
  place: { minHeight: 120, marginHorizontal: 16 },
  card: { marginHorizontal: 16, padding: 0, paddingBottom: 0 },
  block: { padding: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  tag,
  chip: { ...tag, color: Colors.txtLight, backgroundColor: Colors.bgDark },
  divider: { flexDirection: 'row', marginVertical: 12 },
  consumption: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { ...small, color: Colors.txtLight },
  figure: { fontSize: 18, lineHeight: 22, color: Colors.txtDark },
})
