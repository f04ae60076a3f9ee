import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

export const RING_SIZE = 51
const STROKE = 3
const CENTRE = RING_SIZE / 2
const RADIUS = (RING_SIZE - STROKE) / 2

interface Props {
  count: number
  total: number
}

/** How many of a system's devices are in trouble. */
export function DeviceRing({ count, total }: Props) {
  const percent = total ? Math.round((count / total) * 100) : 0
  const circle = { cx: CENTRE, cy: CENTRE, r: RADIUS, strokeWidth: STROKE, fill: 'none' }
  return (
    <View style={styles.ring}>
      <Svg width={RING_SIZE} height={RING_SIZE} style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke={Colors.borderLight} />
        <Circle
          {...circle}
          stroke="#FF4F45"
          strokeDasharray={`${(percent / 100) * 2 * Math.PI * RADIUS} 999`}
          transform={`rotate(-90 ${CENTRE} ${CENTRE})`}
        />
      </Svg>
      <Text style={[homeCardStyles.figure, styles.count]}>{count}</Text>
      <Text style={styles.unit}>设备</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  ring: { width: RING_SIZE, height: RING_SIZE, alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 16, lineHeight: 18, color: Colors.txtDark },
  unit: { fontSize: 10, lineHeight: 12, color: Colors.txtDesc },
})
