import { type StyleProp, View, type ViewStyle } from 'react-native'
import Svg, { Circle, Line, Polygon, Text } from 'react-native-svg'
import { Colors } from '@/theme'
import { CENTER, type PhasorData, phasorArrows, RADIUS } from './phasors'

const GRID = 'rgba(236, 236, 236, 0.2)'

/** Where the names of the angles stand around the dial. */
const labels = [
  [70, 15, 90],
  [100, 22, 60],
  [122, 45, 30],
  [130, 70, 0],
  [126, 98, 330],
  [105, 122, 300],
  [70, 131, 270],
  [36, 122, 240],
  [15, 98, 210],
  [10, 70, 180],
  [17, 45, 150],
  [40, 22, 120],
] as const

interface Props {
  data?: PhasorData
  style?: StyleProp<ViewStyle>
}

/** Voltages and currents of three phases on a dial. */
export const PhaseDiagram = ({ data, style }: Props) => (
  <View style={style}>
    <Svg width="100%" height="100%" viewBox={`0 0 ${2 * CENTER} ${2 * CENTER}`}>
      <Circle cx={CENTER} cy={CENTER} r={RADIUS} fill={Colors.black} />
      {[40, 30, 20, 10].map((radius) => (
        <Circle key={radius} cx={CENTER} cy={CENTER} r={radius} fill="none" stroke={GRID} strokeWidth={0.5} />
      ))}
      {[0, 30, 60, 90, 120, 150].map((angle) => (
        <Line
          key={angle}
          x1={CENTER - RADIUS}
          y1={CENTER}
          x2={CENTER + RADIUS}
          y2={CENTER}
          stroke={GRID}
          transform={`rotate(${angle} ${CENTER} ${CENTER})`}
        />
      ))}
      {labels.map(([x, y, angle]) => (
        <Text key={angle} x={x} y={y} fontSize={8} textAnchor="middle" fill={Colors.black}>
          {`${angle}°`}
        </Text>
      ))}
      {data &&
        phasorArrows(data).map(({ color, angle, points }, index) => (
          <Polygon
            // biome-ignore lint/suspicious/noArrayIndexKey: always the same phases in their order.
            key={index}
            points={points}
            fill={color}
            // Angles grow counter-clockwise, turns clockwise.
            transform={`rotate(${-angle} ${CENTER} ${CENTER})`}
          />
        ))}
    </Svg>
  </View>
)
