import { Image, StyleSheet, View } from 'react-native'
import dial from '@/assets/img/monitor/dial.png'
import emptyDial from '@/assets/img/monitor/dial-empty.png'
import blue from '@/assets/img/monitor/needle-blue.png'
import green from '@/assets/img/monitor/needle-green.png'
import yellow from '@/assets/img/monitor/needle-yellow.png'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import { STATION_HEALTHY_STATUS_COLOR, STATION_HEALTHY_STATUS_NAME } from '@/utils/codes/health'
import { MISSING } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'
import { needleAngle, needleColor } from './needle'
import type { RunHealth } from './runHealth'

const needles = { yellow, green, blue }

/** `outside`: how far the limits stand beside the dial. */
const looks = {
  '3.0': { restsUpright: true, limit: { fontSize: 10, color: Colors.txtLight }, outside: -20 },
  '2.0': { restsUpright: false, limit: { fontSize: 8, color: '#BDBDBD' }, outside: -10 },
}

/** The hours at full power as a needle between the limits that are usual in the region. */
export function HealthDial({ health }: { health?: RunHealth }) {
  const { restsUpright, limit, outside } = looks[useWorkspace().id]
  if (!health) return <Image source={emptyDial} fadeDuration={0} style={styles.dial} />
  const { status, lowerLimit, upperLimit } = health
  const rotate = `${needleAngle(health, restsUpright)}deg`
  return (
    <View>
      <Image source={dial} fadeDuration={0} style={styles.dial} />
      <Image
        source={needles[needleColor(health, restsUpright)]}
        fadeDuration={0}
        style={[styles.needle, { transform: [{ rotate }] }]}
      />
      <Text style={[styles.limit, limit, { left: outside }]}>{lowerLimit.toFixed(2)}h</Text>
      <Text style={[styles.limit, limit, { right: outside }]}>{upperLimit.toFixed(2)}h</Text>
      <Text numberOfLines={1} style={[styles.status, status && { color: STATION_HEALTHY_STATUS_COLOR[status] }]}>
        {status ? STATION_HEALTHY_STATUS_NAME[status] : MISSING}
      </Text>
    </View>
  )
}

const WIDTH = Dimension.deviceW / 3.5
const NEEDLE = WIDTH / 1.8

const styles = StyleSheet.create({
  dial: { width: WIDTH, height: (195 * WIDTH) / 288 },
  needle: {
    position: 'absolute',
    top: (WIDTH - NEEDLE) / 2,
    left: WIDTH / 2 - (NEEDLE * 30) / 192 / 2,
    width: (NEEDLE * 30) / 192,
    height: NEEDLE,
  },
  limit: { position: 'absolute', top: 0 },
  status: { marginTop: 8, fontSize: 14, lineHeight: 20, fontWeight: 'bold', textAlign: 'center' },
})
