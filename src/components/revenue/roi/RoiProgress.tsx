import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Triangle } from '@/components/basic/Triangle'
import { ReturnTrack, trackShare } from '@/components/revenue/ReturnTrack'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useConvert } from '@/hooks/useConvert'
import { Colors, toTheRight } from '@/theme/index'
import type { Look } from './looks'

interface Props {
  /** Percent */
  returnRate?: number | null
  /** 元 */
  profit?: number | null
  /** 元 */
  investment?: number | null
  /** What the month's cost is called. */
  cost: string
  look: Look
}

/** How far this month's earnings have come towards its cost. */
export function RoiProgress({ returnRate, profit, investment, cost, look }: Props) {
  const { cnyConvert } = useConvert()
  const [value, unit] = cnyConvert(investment)
  return (
    <View>
      <Text style={styles.title}>本月进度</Text>
      <View style={styles.riders}>
        <Earnings share={trackShare(returnRate)} figure={cnyConvert(profit)} look={look} />
      </View>
      <ReturnTrack progress={returnRate} colors={look.fill} />
      <View style={styles.cost}>
        <Text style={styles.label}>{cost}</Text>
        <Text numberOfLines={1} style={styles.unit}>
          <TextNumber style={styles.amount}>{value}</TextNumber> {unit}
        </Text>
      </View>
    </View>
  )
}

interface EarningsProps {
  share: number
  figure: [value: string, unit: string]
  look: Look
}

/** Points at the end of the fill, its text on the side where there is more room. */
function Earnings({ share, figure: [value, unit], look: { fill, bubble } }: EarningsProps) {
  const side = share < 0.5 ? 'left' : 'right'
  // Nearer to its corner at the ends of the track, so that it stays on the card.
  const pointer = Math.max(bubble.borderRadius, share < 0.08 || share > 0.92 ? 7 : 12)
  const place =
    side === 'left'
      ? ({ left: `${100 * share}%`, marginLeft: -pointer, flexDirection: 'row' } as const)
      : ({ right: `${100 * (1 - share)}%`, marginRight: -pointer, flexDirection: 'row-reverse' } as const)
  return (
    <View style={[styles.earnings, place]}>
      <View>
        <LinearGradient colors={fill} {...toTheRight} style={[styles.bubble, bubble]}>
          <Text numberOfLines={1} style={styles.bubbleUnit}>
            <TextNumber style={styles.bubbleValue}>{value}</TextNumber> {unit}
          </Text>
        </LinearGradient>
        <View style={[styles.pointer, { [side]: pointer - 4 }]}>
          <Triangle height={4} color={fill[side === 'left' ? 0 : 1]} />
        </View>
      </View>
      <Text style={styles.label}>发电收益</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { fontSize: 12, fontWeight: 'bold', color: Colors.txtDark },
  riders: { height: 34 },
  earnings: { position: 'absolute', top: 6, gap: 4, alignItems: 'center' },
  bubble: { minWidth: 60, paddingHorizontal: 6, justifyContent: 'center' },
  bubbleValue: { fontSize: 12, color: Colors.white },
  bubbleUnit: { fontSize: 8, textAlign: 'center', color: Colors.white },
  pointer: { position: 'absolute', bottom: -4, transform: [{ rotate: '180deg' }] },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  // Below the mark of the track at 100 %.
  cost: { width: 110, left: `${100 / 1.2}%`, marginLeft: -55, marginTop: 4, alignItems: 'center' },
  amount: { fontSize: 16, fontWeight: 'bold', color: Colors.txtDark },
  unit: { fontSize: 10, color: Colors.txtLight },
})
