import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Triangle } from '@/components/basic/Triangle'
import { ReturnTrack, trackShare } from '@/components/revenue/ReturnTrack'
import { looks } from '@/components/revenue/roi/looks'
import { Text } from '@/components/text/Text'
import { Colors, toTheRight } from '@/theme'

interface Props {
  /** Revenue over cost as a fraction. */
  investRewardsRate?: number | null
  hasTotalCost: boolean
  hideIndicator: boolean
}

/** How much of its costs a station has earned. */
export function RoiProgress({ investRewardsRate, hasTotalCost, hideIndicator }: Props) {
  const percent = 100 * Math.max(0, investRewardsRate ?? 0)
  return (
    <View style={[styles.box, !hasTotalCost && styles.lowBox]}>
      {hasTotalCost && !hideIndicator && <Indicator percent={percent} />}
      <ReturnTrack progress={percent} colors={looks.dusk.fill} />
    </View>
  )
}

/** Points at the end of the fill; near the ends of the track it stays on the card. */
function Indicator({ percent }: { percent: number }) {
  const shift = percent < 10 ? 9 : percent < 110 ? 4 : -7
  return (
    <View style={[styles.indicator, { left: `${100 * trackShare(percent)}%`, marginLeft: shift }]}>
      <LinearGradient colors={looks.dusk.fill} {...toTheRight} style={styles.frame}>
        <View style={styles.chip}>
          <Text style={styles.percent}>{percent.toFixed(1)}%</Text>
        </View>
      </LinearGradient>
      <View style={styles.pointer}>
        <Triangle height={3} color={VIOLET} />
      </View>
    </View>
  )
}

const VIOLET = '#844CA9'

const styles = StyleSheet.create({
  box: { height: 40, justifyContent: 'flex-end', marginTop: 6, paddingBottom: 10 },
  lowBox: { height: 35 },
  indicator: { position: 'absolute', top: 0, alignItems: 'center', opacity: 0.75, transform: [{ translateX: '-50%' }] },
  frame: { height: 18, padding: 1, borderRadius: 3 },
  chip: { flex: 1, justifyContent: 'center', paddingHorizontal: 4, borderRadius: 2, backgroundColor: Colors.white },
  percent: { fontSize: 8, lineHeight: 12, color: VIOLET },
  pointer: { transform: [{ rotate: '180deg' }] },
})
