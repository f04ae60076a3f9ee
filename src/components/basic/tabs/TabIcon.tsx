import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { system } from '@/platform/system'
import { Colors } from '@/theme'

interface TabIconProps {
  icon: ImageSourcePropType
  iconInactive: ImageSourcePropType
  point?: boolean
  focused: boolean
  size: number
  testID?: string
}

const isIos = system() === 'ios'

export function TabIcon({ icon, iconInactive, point, focused, size, testID }: TabIconProps) {
  return (
    // iOS only draws an animated picture again in a new view.
    <View key={isIos ? String(focused) : undefined} testID={testID}>
      <Image
        source={focused ? icon : iconInactive}
        fadeDuration={0}
        style={[{ width: size, height: size }, focused && styles.enlarged]}
      />
      {point ? <View style={styles.point} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  enlarged: { transform: [{ scale: isIos ? 1.3 : 1.15 }] },
  point: {
    position: 'absolute',
    top: -2,
    right: -4,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.red,
  },
})
