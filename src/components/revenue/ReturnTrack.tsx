import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { Animated, type ColorValue, StyleSheet, View } from 'react-native'
import { Colors, toTheRight } from '@/theme/index'
import { shareOf } from '@/utils/number'

/** Where the track ends, in percent: some way behind its goal. */
const END = 120

/** How much of the track a progress takes, from 0 to 1. */
export const trackShare = (progress?: number | null) => shareOf(progress, END)

interface Props {
  /** Percent */
  progress?: number | null
  colors?: readonly [first: ColorValue, last: ColorValue]
}

const blue = [Colors.blue, Colors.blue] as const

/** How far earnings have come towards a cost, with a mark at 100 %. */
export function ReturnTrack({ progress, colors = blue }: Props) {
  const share = trackShare(progress)
  const [shown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // Widths can't be moved by the native driver.
    Animated.timing(shown, { toValue: share, duration: 1000, useNativeDriver: false }).start()
  }, [share, shown])
  const width = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] })
  return (
    <View role="progressbar" aria-valuemax={END} aria-valuenow={END * share} style={styles.track}>
      <View style={styles.goal} />
      <Animated.View style={[styles.fill, { width }]}>
        <LinearGradient colors={colors} {...toTheRight} style={styles.gradient} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 3, backgroundColor: '#EDEDED' },
  goal: {
    position: 'absolute',
    left: `${(100 / END) * 100}%`,
    width: 4,
    height: 6,
    marginLeft: -2,
    backgroundColor: '#D8D8D8',
  },
  fill: { height: 6, borderRadius: 3, overflow: 'hidden' },
  gradient: { flex: 1 },
})
