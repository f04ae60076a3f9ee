import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated'
import { system } from '@/platform/system'
import { Colors } from '@/theme'

interface TabIconProps {
  icon: ImageSourcePropType
  iconInactive: ImageSourcePropType
  /** Played once when the tab gets the focus. */
  motion?: CSSAnimationKeyframes
  point?: boolean
  focused: boolean
  size: number
  testID?: string
}

const isIos = system() === 'ios'

export function TabIcon({ icon, iconInactive, motion, point, focused, size, testID }: TabIconProps) {
  return (
    // iOS only draws an animated picture again in a new view.
    <View key={isIos ? String(focused) : undefined} testID={testID}>
      <Animated.View style={focused && motion && { animationName: motion, ...once }}>
        <Image
          source={focused ? icon : iconInactive}
          fadeDuration={0}
          style={[{ width: size, height: size }, focused && styles.enlarged]}
        />
      </Animated.View>
      {point ? <View style={styles.point} /> : null}
    </View>
  )
}

// Not in the toolkit's own style sheet: in a browser that drops animations.
const once = { animationDuration: '500ms', animationTimingFunction: 'ease-in-out' } as const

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
