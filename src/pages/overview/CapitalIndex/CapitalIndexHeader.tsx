import { useRef, useState } from 'react'
import {
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewInstance,
} from 'react-native'
import change from '@/assets/img/home/banner-switch.png'
import stationPicture from '@/assets/img/home/station.png'
import capacityPicture from '@/assets/img/home/station-power.png'
import { TooltipBubble } from '@/components/home/TooltipBubble'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useShowProfit } from '@/hooks/useShowProfit'
import { checkPermission } from '@/store/checkPermission'
import { Colors, FIGURE_FONT, touchRoom } from '@/theme'
import { convertPower, generateConvert, type UnitValue } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { countOf, figure, moneyOf, type Totals } from './figures'
import type { Load } from './OverviewCardGrid'
import { useBriefly } from './useBriefly'

interface Props extends Pick<Totals, 'summary'> {
  logo?: string
  companyName?: string
  /** Of the totals alone. */
  load: Load
}

/** Whose stations these are, and what they come to. */
export function CapitalIndexHeader({ logo, companyName, summary, load: [request, load] }: Props) {
  const permitted = checkPermission('AssetOverview') === true
  const [showProfit, toggle] = useShowProfit(true)
  const total = showProfit
    ? { name: '总计收益', ...moneyOf(summary.totalProfit) }
    : { name: '总计发电', ...figure(generateConvert(summary.totalPowerElec)) }
  return (
    <>
      <View style={styles.tenant}>
        {logo ? <Image source={{ uri: logo }} style={styles.logo} /> : null}
        <Text role="heading" numberOfLines={1} style={styles.company}>
          {companyName || MISSING}
        </Text>
      </View>
      {/* Keeps its place, so that the cards stand where they always do. */}
      <View aria-hidden={!permitted} style={!permitted && styles.hidden}>
        <LoadFrame request={request} onRetry={load}>
          <View style={styles.total}>
            <TextNumberToast style={[styles.value, String(total.value).length > LONG && styles.longValue]}>
              {total.value}
            </TextNumberToast>
            <Text style={styles.unit}>{total.unit}</Text>
            <TouchableOpacity role="button" aria-label="切换总计" onPress={toggle} style={touchRoom(12)}>
              <Image source={change} style={styles.change} />
            </TouchableOpacity>
          </View>
          <Text style={styles.name}>{total.name}</Text>
          <Indicators summary={summary} />
        </LoadFrame>
      </View>
    </>
  )
}

interface Indicator extends UnitValue {
  name: string
  picture: ImageSourcePropType
}

/** A tap on one of them says what it counts. */
function Indicators({ summary: { totalPowerCapacity, stationCount } }: Pick<Totals, 'summary'>) {
  const row = useRef<ViewInstance>(null)
  const [visible, show] = useBriefly()
  const [tapped, setTapped] = useState({ index: 0, x: 0, fromRight: 0 })
  const indicators: Indicator[] = [
    { name: '装机容量', picture: capacityPicture, ...figure(convertPower(totalPowerCapacity)) },
    { name: '电站总数', picture: stationPicture, ...countOf(stationCount, '座') },
  ]
  const explain = (index: number, { nativeEvent: { pageX } }: GestureResponderEvent) => {
    row.current?.measure((_x, _y, width, _height, left) => {
      setTapped({ index, x: pageX - left, fromRight: left + width - pageX })
      show()
    })
  }

  const { name, value, unit } = indicators[tapped.index] ?? { name: MISSING, value: MISSING, unit: '' }
  const isLast = tapped.index === 1
  return (
    <View ref={row} style={styles.indicators}>
      {indicators.map((indicator, index) => (
        <TouchableOpacity
          key={indicator.name}
          role="button"
          aria-label={`${indicator.name} ${indicator.value} ${indicator.unit}`}
          onPress={(event) => explain(index, event)}
          style={styles.indicator}
        >
          <Image source={indicator.picture} style={styles.picture} />
          <TextNumberToast style={styles.small}>{indicator.value}</TextNumberToast>
          <Text style={styles.smallUnit}>{indicator.unit}</Text>
        </TouchableOpacity>
      ))}
      {visible && (
        <View style={[styles.bubble, isLast ? { right: tapped.fromRight - OVERHANG } : { left: tapped.x - OVERHANG }]}>
          <TooltipBubble type="bottom" offset={OVERHANG - ARROW} isRightOffset={isLast}>
            <Text numberOfLines={1} style={styles.explanation}>
              {name} <Text style={styles.explained}>{value}</Text> {unit}
            </Text>
          </TooltipBubble>
        </View>
      )}
    </View>
  )
}

/** Letters of a total that leave no room for its unit at full size. */
const LONG = 7
/** How far the bubble reaches beyond the finger, on the side of the near edge. */
const OVERHANG = 20
/** Half as wide as the bubble's arrow. */
const ARROW = 5

const styles = StyleSheet.create({
  tenant: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 25, marginHorizontal: 20 },
  logo: { width: 25, height: 25, marginRight: 8 },
  company: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.white },
  hidden: { opacity: 0, pointerEvents: 'none' },
  total: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    marginTop: 16,
    marginHorizontal: 20,
  },
  value: { fontSize: 60, lineHeight: 72, color: Colors.white },
  longValue: { fontSize: 44 },
  unit: { marginLeft: 6, fontSize: 16, color: Colors.white },
  change: { width: 24, height: 24, marginLeft: 12 },
  name: { fontSize: 14, lineHeight: 20, color: Colors.white, textAlign: 'center' },
  indicators: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 24 },
  indicator: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 24, height: 24, marginRight: 6 },
  small: { fontSize: 18, lineHeight: 24, color: Colors.white },
  smallUnit: { marginLeft: 4, fontSize: 12, lineHeight: 24, color: Colors.white },
  bubble: { position: 'absolute', top: 28, pointerEvents: 'none' },
  explanation: { fontSize: 12, lineHeight: 24, color: Colors.white },
  explained: { fontFamily: FIGURE_FONT, fontSize: 18 },
})
