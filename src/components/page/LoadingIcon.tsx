import { useId } from 'react'
import { type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg'
import { Colors } from '@/theme'

export const LOADING_ICON_SIZE = 38

const SIZE_FACTORS = { small: 0.7, large: 1.4 }

/** Colour of the arc's head; its tail fades out. */
const ARC_COLORS = { light: Colors.white, tint: Colors.blue, default: '#A6ADB8' }

export interface LoadingIconProps {
  /** "lottie": an animation in its parent's flow; otherwise a picture that takes no room. */
  type?: 'lottie' | 'image'
  size?: 'small' | 'large'
  theme?: 'light' | 'tint'
  source?: ImageSourcePropType
  style?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>
}

export function LoadingIcon({ type, size, theme, source, style }: LoadingIconProps) {
  const side = LOADING_ICON_SIZE * (size ? SIZE_FACTORS[size] : 1)
  const box = [{ width: side, height: side }, type !== 'lottie' && styles.floating, style]
  if (source) return <Animated.Image source={source} style={box as object} />
  return (
    <Animated.View style={box} accessibilityRole="progressbar" accessibilityLabel="加载中">
      <Animated.View style={turning}>
        <Arc color={ARC_COLORS[theme ?? 'default']} />
      </Animated.View>
    </Animated.View>
  )
}

/** A ring that runs out over three quarters, around a small sun. */
function Arc({ color }: { color: string }) {
  // A browser finds the first gradient of a name, and none in a screen that is hidden.
  const id = useId()
  return (
    <Svg width="100%" height="100%" viewBox="0 0 38 38">
      <Defs>
        <LinearGradient id={`head${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity={1} />
          <Stop offset="1" stopColor={color} stopOpacity={0.45} />
        </LinearGradient>
        <LinearGradient id={`tail${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity={0} />
          <Stop offset="1" stopColor={color} stopOpacity={0.45} />
        </LinearGradient>
      </Defs>
      <Path d="M19 6 a13 13 0 0 1 0 26" fill="none" stroke={`url(#head${id})`} strokeWidth={3} strokeLinecap="round" />
      <Path d="M19 32 a13 13 0 0 1 -13 -13" fill="none" stroke={`url(#tail${id})`} strokeWidth={3} />
      <Circle cx={19} cy={19} r={4} fill={color} opacity={0.9} />
    </Svg>
  )
}

const styles = StyleSheet.create({ floating: { position: 'absolute' } })

// Not in the toolkit's own style sheet: in a browser that drops animations.
const turning = {
  flex: 1,
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: '900ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const
