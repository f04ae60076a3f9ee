import { useWindowDimensions, View } from 'react-native'
import Svg, { Ellipse } from 'react-native-svg'
import { ELLIPSE, getEllipseHeightByX } from './ellipse'

const { radiusX, radiusY } = ELLIPSE

/** An arc across the window that hangs from its upper corners. */
export function EllipseCap({ fill }: { fill: string }) {
  const { width } = useWindowDimensions()
  const height = getEllipseHeightByX(width / 2)
  return (
    <View style={{ height, overflow: 'hidden' }}>
      <Svg
        width={width}
        height={radiusY * 2}
        viewBox={`${radiusX - width / 2} 0 ${width} ${radiusY * 2}`}
        style={{ marginTop: height - radiusY * 2 }}
      >
        <Ellipse cx={radiusX} cy={radiusY} rx={radiusX} ry={radiusY} fill={fill} />
      </Svg>
    </View>
  )
}
