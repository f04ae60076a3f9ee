import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text } from '@/components/Text'
import { system } from '@/platform/system'
import { Dimension } from '@/theme'
import { BACK_BUTTON_WIDTH, HEADER_EDGE } from './HeaderLeft'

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
      {handlePress ? (
        <Pressable role="button" onPress={handlePress}>
          {title}
        </Pressable>
      ) : (
        title
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  // As much room at its right as the back button takes at its left.
  wide: { width: Dimension.deviceW - 2 * (HEADER_EDGE + BACK_BUTTON_WIDTH) },
  offset: { left: BACK_BUTTON_WIDTH },
})
