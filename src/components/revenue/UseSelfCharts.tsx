import { StyleSheet, View } from 'react-native'
import Svg from 'react-native-svg'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme/index'
import { s2n, shareOf } from '@/utils/number'
import { HalfRing } from './HalfRing'

/** `none` is what it reads without self-use. */
const sizes = {
  small: { radius: 35, ring: 6, fontSize: 10, none: '0.00%' },
  large: { radius: 43, ring: 8, fontSize: 14, none: '--%' },
}

interface Props {
  /** Percent */
  rate?: number | null
  size?: keyof typeof sizes
}

/** How much of the energy is used where it is made, as a half ring. */
export function UseSelfCharts({ rate, size = 'small' }: Props) {
  const { radius, ring, fontSize, none } = sizes[size]
  const share = shareOf(rate, 100)
  const known = s2n(rate)
  return (
    <View style={{ width: 2 * radius, height: radius }}>
      <Svg width={2 * radius} height={radius} style={StyleSheet.absoluteFill}>
        <HalfRing
          centre={{ x: radius, y: radius }}
          radius={radius}
          width={ring}
          share={share}
          color={Colors.blue}
          rest={Colors.bgDark}
        />
      </Svg>
      <TextNumber style={[styles.rate, { fontSize, lineHeight: fontSize + 2 }]}>
        {known ? `${Math.min(known, 100).toFixed(2)}%` : none}
      </TextNumber>
    </View>
  )
}

const styles = StyleSheet.create({
  rate: { position: 'absolute', left: 0, right: 0, bottom: 0, textAlign: 'center', color: Colors.blue },
})
