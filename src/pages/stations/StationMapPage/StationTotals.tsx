import type { ReactNode } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import picture from '@/assets/img/capital-index/stations.png'
import arrow from '@/assets/img/common/arrow_right.png'
import { AdjustText } from '@/components/text/AdjustText'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { useNavigate } from '@/hooks/useNavigate'
import type { MapStation } from '@/services/endpoints/stations.records'
import { Atomic, Colors, touchRoom } from '@/theme'
import { MISSING } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'
import { figures, type MapTotals } from './totals'

interface Props {
  totals: MapTotals
  /** The only one that the user looks at. */
  station?: MapStation
}

/** The panel below the map. */
export function StationTotals({ totals, station }: Props) {
  const { bottom } = useSafeAreaInsets()
  const { selfUseProfit } = useWorkspace().words
  const [electricity, electricityUnit] = figures.electricity(totals.electricity)
  const [capacity, capacityUnit] = figures.powerCapacity(totals.powerCapacity)
  const [coal, coalUnit] = figures.saveStandardCoal(totals.saveStandardCoal)
  return (
    <View style={[styles.panel, { height: HEIGHT + bottom, paddingBottom: bottom }]}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          资产地图
        </Text>
        {station && <StationLink {...station} />}
      </View>
      <View style={styles.row}>
        <Total label="总发电量" unit={` ${electricityUnit}`}>
          <TextToast style={styles.value}>{electricity}</TextToast>
        </Total>
        <Total label="装机总容量" unit={` ${capacityUnit}`}>
          <Text style={styles.value}>{capacity}</Text>
        </Total>
      </View>
      <View style={styles.row}>
        <Total label="电站总数" unit="座">
          <TextToast style={styles.value}>{totals.totalNum}</TextToast>
        </Total>
        <Total label="节约标准煤" unit={` ${coalUnit}`}>
          <TextToast style={styles.value}>{coal}</TextToast>
        </Total>
      </View>
      <View style={styles.row}>
        <Profit total={totals.totalProfit} />
        <View style={styles.parts}>
          <ProfitPart label="上网收益" total={totals.outProfit} />
          <ProfitPart label={selfUseProfit} total={totals.selfProfit} />
        </View>
      </View>
    </View>
  )
}

function StationLink({ stationId, stationName }: MapStation) {
  const navigate = useNavigate()
  if (!stationId) return null
  return (
    <Pressable
      role="link"
      onPress={() => navigate('StationDetail', { stationId }, { merge: false })}
      style={[touchRoom(10), styles.link]}
    >
      <Text numberOfLines={1} style={styles.name}>
        {stationName || MISSING}
      </Text>
      <Image source={arrow} fadeDuration={0} />
    </Pressable>
  )
}

interface TotalProps {
  label: string
  unit: string
  children: ReactNode
}

const Total = ({ label, unit, children }: TotalProps) => (
  <View style={styles.total}>
    <View style={styles.line}>
      <Image source={picture} fadeDuration={0} style={styles.picture} />
      <Text style={styles.label}>{label}</Text>
    </View>
    <View style={styles.figure}>
      {children}
      <Text style={styles.unit}>{unit}</Text>
    </View>
  </View>
)

function Profit({ total }: { total?: number }) {
  const [value, unit] = figures.money(total)
  return (
    <View style={styles.profit}>
      <Total label="总收益" unit={` ${unit}`}>
        <AdjustText style={styles.value}>{value}</AdjustText>
      </Total>
    </View>
  )
}

function ProfitPart({ label, total }: { label: string; total?: number }) {
  const [value, unit] = figures.money(total)
  return (
    <View style={styles.line}>
      <View style={styles.square} />
      <Text style={styles.label}>{label}</Text>
      <AdjustText initFontSize={14} style={styles.partValue}>
        {value}
      </AdjustText>
      <Text style={styles.unit}>{` ${unit}`}</Text>
    </View>
  )
}

const HEIGHT = 300
const CORNER = 16

const styles = StyleSheet.create({
  panel: {
    // Its corners lie on the map.
    marginTop: -CORNER,
    paddingHorizontal: 20,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, paddingTop: 16 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Colors.txtDark },
  link: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.blue },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  total: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  picture: { width: 18, height: 18 },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  value: { ...Atomic.fontFamilyDIN, flexShrink: 1, fontSize: 20, lineHeight: 28, color: Colors.txtDark },
  unit: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  profit: { width: '45%', flexDirection: 'row', paddingRight: 8 },
  parts: { width: '55%', gap: 6 },
  square: { width: 6, height: 6, backgroundColor: Colors.borderDark },
  partValue: { ...Atomic.fontFamilyDIN, flexShrink: 1, color: Colors.txtDark },
})
