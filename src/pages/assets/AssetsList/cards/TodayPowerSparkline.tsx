import { useMemo } from 'react'
import { View } from 'react-native'
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg'
import { Dimension } from '@/theme'
import { cardStyles } from './cardStyles'
import { dayCurve, type PowerPoint } from './dayCurve'

const HEIGHT = 36

/** The power of a day as a thin line. Drawn here: a web view on each page of many would be slow. */
export function TodayPowerSparkline({ historyValueInfos }: { historyValueInfos?: readonly PowerPoint[] | null }) {
  // A half of the screen, without the room around both cards and inside.
  const width = (Dimension.deviceW - 48) / 2 - 32
  const { line, area } = useMemo(() => dayCurve(historyValueInfos, width, HEIGHT), [historyValueInfos, width])
  const down = { gradientUnits: 'userSpaceOnUse', x1: 0, y1: 0, x2: 0, y2: HEIGHT } as const
  return (
    <View style={cardStyles.upper}>
      <Svg width={width} height={HEIGHT}>
        <Defs>
          <LinearGradient id="powerLine" {...down}>
            <Stop stopColor="#FB5154" />
            <Stop offset={1} stopColor="#FFFFFF" />
          </LinearGradient>
          <LinearGradient id="powerArea" {...down}>
            <Stop stopColor="#FC7375" stopOpacity={0.66} />
            <Stop offset={1} stopColor="#FDFDFE" />
          </LinearGradient>
        </Defs>
        <Path d={area} fill="url(#powerArea)" />
        <Path d={line} fill="none" stroke="url(#powerLine)" />
      </Svg>
    </View>
  )
}
