import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text } from '@/components/Text'
import { system } from '@/platform/system'
import { Dimension } from '@/theme'

/** What the header keeps free at its two ends: the edge, and as much as the back button takes. */
const END = 16 + 33

export interface HeaderTitleLook {
  headerTitleAlign?: 'center' | 'left'
  /** Makes up for a missing back button. */
  isNeedBackNavOffset?: boolean
  headerTitleStyle?: StyleProp<TextStyle>
  handlePress?(): void
  maxTitleLength?: number
}

export function HeaderTitle({
  children,
  headerTitleAlign,
  isNeedBackNavOffset,
  headerTitleStyle,
  handlePress,
  maxTitleLength,
}: HeaderTitleLook & { children?: string }) {
  const android = system() === 'android'
  const left = headerTitleAlign === 'left'
  const title = (
    <Text role="heading" numberOfLines={1} style={[headerTitleStyle, { width: maxTitleLength }]}>
      {children}
    </Text>
  )
  return (
    <View
      style={[
        styles.box,
        { justifyContent: left ? 'flex-start' : 'center' },
        (android || left) && styles.wide,
        android && isNeedBackNavOffset && styles.offset,
      ]}
    >
      {handlePress ? <Pressable onPress={handlePress}>{title}</Pressable> : title}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  wide: { width: Dimension.deviceW - 2 * END },
  offset: { left: 33 },
})
