import { View } from 'react-native'

/** A small pointer, 20 wide and 10 high, that points up. */
export function Triangle({ color = '#FFF1F1' }: { color?: string }) {
  return (
    <View
      style={{
        width: 0,
        height: 0,
        borderLeftWidth: 10,
        borderRightWidth: 10,
        borderBottomWidth: 10,
        borderLeftColor: 'transparent',
        borderRightColor: 'transparent',
        borderBottomColor: color,
      }}
    />
  )
}
