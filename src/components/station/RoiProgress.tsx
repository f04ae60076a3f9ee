import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import arrow from '@/assets/img/common/progress-arrow.png'
import { GradientText } from '@/components/text/GradientText'
import { GradientBorderBox } from '@/components/text/gradient/GradientBorderBox'
import { reachOf } from '@/components/text/gradient/placeLabel'
import { Text } from '@/components/text/Text'
import { useClientLayout } from '@/hooks/useClientLayout'
import { Colors, FIGURE_FONT, token, toTheRight } from '@/theme/index'

interface Props {
  percentage: number
  /** Decimals. */
  fixed?: number
  title?: string
  /** Stands below the bar and points at the end of the fill. */
  caption?: string
}

const clamp = (percentage: number) => Math.min(100, Math.max(0, percentage))

const { linearMain, linearMainEnd } = token.color
const colors = [linearMain, linearMainEnd] as const

/** A progress bar whose label rides on the end of the fill. */
export function RoiProgress({ percentage, fixed = 2, title = '', caption }: Props) {
  const [track, measureTrack] = useClientLayout()
  const [label, measureLabel] = useClientLayout()
  const [shown] = useState(() => new Animated.Value(clamp(percentage)))
  useEffect(() => {
    // Widths can't be moved by the native driver.
    Animated.timing(shown, { toValue: clamp(percentage), duration: 200, useNativeDriver: false }).start()
  }, [percentage, shown])

  const reach = reachOf(label.width, track.width)
  const left = shown.interpolate({
    inputRange: [reach, 100 - reach],
    outputRange: [0, Math.max(0, track.width - label.width)],
    extrapolate: 'clamp',
  })
  const width = shown.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] })

  return (
    <View role="progressbar" aria-valuenow={clamp(percentage)} onLayout={measureTrack} style={styles.track}>
      <Animated.View style={[styles.fill, { width }]}>
        <LinearGradient colors={colors} {...toTheRight} style={styles.gradient} />
      </Animated.View>
      <Animated.View onLayout={measureLabel} style={[styles.label, { left }]}>
        <GradientBorderBox strokeWidth={0.5} style={styles.ground} textStyle={styles.frame}>
          <View style={styles.texts}>
            <GradientText colors={colors} style={styles.title}>
              {title}
            </GradientText>
            <GradientText colors={colors} style={styles.figure}>{`${percentage.toFixed(fixed)}%`}</GradientText>
          </View>
        </GradientBorderBox>
        {caption ? <Pointer caption={caption} /> : null}
      </Animated.View>
    </View>
  )
}

const Pointer = ({ caption }: { caption: string }) => (
  <View style={styles.pointer}>
    <Image source={arrow} fadeDuration={0} />
    <Text numberOfLines={1} style={styles.caption}>
      {caption}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 3, backgroundColor: Colors.bgDark },
  fill: { height: 6, borderRadius: 3, overflow: 'hidden' },
  gradient: { flex: 1 },
  label: { position: 'absolute', top: -8, height: 18, borderRadius: 2 },
  // The bar must not show through the figure.
  ground: { borderRadius: 2, backgroundColor: Colors.white },
  frame: { lineHeight: 22, paddingHorizontal: 7 },
  texts: { flexDirection: 'row', alignItems: 'center', height: 22 },
  title: { fontSize: 8, fontWeight: '400' },
  // Below the middle of the label, which is 8 higher than the track.
  pointer: { position: 'absolute', top: 26, left: '50%', width: 50, marginLeft: -25, alignItems: 'center' },
  caption: { fontSize: 10, lineHeight: 14, color: Colors.txtDesc },
  figure: { marginLeft: 2, marginBottom: 2, fontSize: 12, fontWeight: '400', fontFamily: FIGURE_FONT },
})
