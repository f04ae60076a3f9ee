import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import seal from '@/assets/img/asset-contract/seal.png'
import { Colors } from '@/theme'

/** A seal is set and confetti flies up around it; after five seconds all has come to rest. */
export const SuccessMark = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View role="img" aria-label="成功" style={[styles.stage, style]}>
    {confetti.map(({ place, look, flight }) => (
      <Animated.View key={place.join()} style={[styles.piece, look, flight]} />
    ))}
    <Animated.Image source={seal} style={setting} />
  </View>
)

// Styles with animations don't stand in the toolkit's own style sheet: in a browser that drops them.

const once = { animationDuration: '5s', animationTimingFunction: 'linear', animationFillMode: 'both' } as const

const setting = {
  width: 148,
  height: 148,
  animationName: {
    '0%': { transform: [{ scale: 0 }], animationTimingFunction: 'ease-out' },
    '8%': { transform: [{ scale: 1.12 }], animationTimingFunction: 'ease-in-out' },
    '13%': { transform: [{ scale: 0.96 }], animationTimingFunction: 'ease-in-out' },
    '18%': { transform: [{ scale: 1 }] },
    '100%': { transform: [{ scale: 1 }] },
  },
  ...once,
} as const

/** How far from the middle of the seal each piece comes to rest. */
const places = [
  [-104, -38],
  [-88, -84],
  [-52, -106],
  [-14, -122],
  [30, -108],
  [66, -98],
  [98, -66],
  [110, -20],
  [96, 34],
  [-112, 14],
  [-92, 56],
  [-58, 90],
  [72, 82],
  [24, 104],
] as const

const colors = [Colors.blue, Colors.yellow, Colors.green, '#F796B0', '#9A9DFF']

const confetti = places.map((place, index) => {
  const [x, y] = place
  const turn = 50 * (index + 1)
  const at = (share: number, fall: number, scale: number, rotation: number) => ({
    transform: [{ translateX: share * x }, { translateY: share * y + fall }, { rotate: `${rotation}deg` }, { scale }],
  })
  return {
    place,
    look: {
      backgroundColor: colors[index % colors.length],
      ...(index % 3 === 0 ? { width: 8, height: 8, borderRadius: 4 } : { width: 6, height: 11, borderRadius: 1.5 }),
    },
    flight: {
      animationName: {
        '0%': at(0, 0, 0, 0),
        '6%': { ...at(0.3, 0, 0, 0), animationTimingFunction: 'ease-out' },
        '30%': { ...at(1.08, -12, 1, turn), animationTimingFunction: 'ease-in-out' },
        '100%': at(1, 0, 1, turn + 120),
      },
      ...once,
    } as const,
  }
})

const styles = StyleSheet.create({
  stage: { width: 255, height: 272, alignItems: 'center', justifyContent: 'center' },
  piece: { position: 'absolute' },
})
