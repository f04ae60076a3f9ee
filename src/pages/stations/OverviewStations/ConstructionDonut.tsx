import { Image, StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import background from '@/assets/img/station-run/total-bg.png'
import divider from '@/assets/img/station-run/total-divider.png'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { ConstructionStatistics } from '@/services/endpoints/assets.records'
import { Colors } from '@/theme'
import { convertPower } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { type Arc, arcsOf, stateColors } from './arcs'

const SIZE = 110
const RADIUS = 51.7

/** The stations by their state of construction, around all that they can give. */
export function ConstructionDonut({ data }: { data?: ConstructionStatistics | null }) {
  const [capacity, unit] = convertPower(data?.total?.powerCapacity)
  return (
    <View style={styles.donut}>
      <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`} style={StyleSheet.absoluteFill}>
        {arcsOf(data).map((arc) => (
          <Path key={arc.state} d={pathOf(arc)} stroke={stateColors[arc.state]} strokeWidth={6.6} fill="none" />
        ))}
      </Svg>
      <Image source={background} fadeDuration={0} style={styles.background} />
      <TextNumber style={styles.capacity}>{capacity}</TextNumber>
      <Image source={divider} fadeDuration={0} />
      <Text style={styles.label}>{`装机总容量(${unit})`}</Text>
      <View style={styles.total}>
        <TextNumberToast style={styles.count}>{data?.total?.count ?? MISSING}</TextNumberToast>
        <Text style={styles.label}>座</Text>
      </View>
    </View>
  )
}

const pointAt = (turn: number) => {
  const angle = 2 * Math.PI * turn - Math.PI / 2
  return `${SIZE / 2 + RADIUS * Math.cos(angle)} ${SIZE / 2 + RADIUS * Math.sin(angle)}`
}

const pathOf = ({ from, length }: Arc) =>
  `M${pointAt(from)}A${RADIUS} ${RADIUS} 0 ${length > 0.5 ? 1 : 0} 1 ${pointAt(from + length)}`

const styles = StyleSheet.create({
  donut: { width: SIZE, height: SIZE, alignItems: 'center', paddingTop: 20 },
  background: { position: 'absolute', top: 7.5, left: 7.5, width: 95, height: 95 },
  capacity: { fontSize: 22, lineHeight: 28, color: Colors.txtDark },
  label: { fontSize: 10, lineHeight: 14, color: Colors.txtDark },
  total: { flexDirection: 'row', alignItems: 'baseline', gap: 2 },
  count: { fontSize: 14, lineHeight: 18, color: Colors.txtDark },
})
