import { StyleSheet, View } from 'react-native'
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Colors } from '@/theme'

interface PageDotsProps {
  count: number
  /** In pages, with the share of a swipe under way. */
  position: SharedValue<number>
}

/** One dot a page; that of the page in view is the widest. */
export function PageDots({ count, position }: PageDotsProps) {
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <Dot key={page} page={page} position={position} />
      ))}
    </View>
  )
}

function Dot({ page, position }: { page: number; position: SharedValue<number> }) {
  const look = useAnimatedStyle(() => {
    const near = interpolate(Math.abs(position.value - page), [0, 1], [1, 0], Extrapolation.CLAMP)
    return { width: SIZE + 2 * SIZE * near, opacity: 0.5 + near / 2 }
  })
  return <Animated.View style={[styles.dot, look]} />
}

const SIZE = 7

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { height: SIZE, borderRadius: SIZE / 2, backgroundColor: Colors.white },
})
