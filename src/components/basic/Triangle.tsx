import { View } from 'react-native'

interface Props {
  color?: string
  height?: number
}

/** A small pointer that points up, twice as wide as high. */
export function Triangle({ color = '#FFF1F1', height = 10 }: Props) {
  return (
    <View
      style={{
        width: 0,
        height: 0,
        borderLeftWidth: height,
        borderRightWidth: height,
        borderBottomWidth: height,
        borderLeftColor: 'transparent',
        borderRightColor: 'transparent',
        borderBottomColor: color,
      }}
    />
  )
}
