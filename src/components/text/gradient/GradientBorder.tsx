import { useId } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg'
import { token } from '@/theme/index'

export interface GradientBorderProps {
  width?: number
  height?: number
  strokeWidth?: number
  /** Of its corners. */
  radius?: number
  linearGradient?: readonly { stop: `${number}%`; color: string }[]
  style?: StyleProp<ViewStyle>
}

const { linearMain, linearMainEnd } = token.color
const violetToRose = [
  { stop: '0%', color: linearMain },
  { stop: '100%', color: linearMainEnd },
] as const

/** A thin frame in a gradient from left to right, with a veil of white in it. */
export function GradientBorder({
  width = 2,
  height = 2,
  strokeWidth = 1,
  radius = 2,
  linearGradient = violetToRose,
  style,
}: GradientBorderProps) {
  const id = useId()
  return (
    <Svg width={width} height={height} style={style}>
      <Defs>
        <LinearGradient id={id} x1="0%" y1="50%" x2="100%" y2="50%">
          {linearGradient.map(({ stop, color }) => (
            <Stop key={stop} offset={stop} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect
        x={0.5}
        y={0.5}
        width={Math.max(0, width - 2 * strokeWidth)}
        height={Math.max(0, height - 2 * strokeWidth)}
        rx={radius}
        ry={radius}
        fill="rgba(255, 255, 255, 0.8)"
        stroke={`url(#${id})`}
        strokeWidth={strokeWidth}
      />
    </Svg>
  )
}
