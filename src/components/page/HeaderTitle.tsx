import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { system } from '@/platform/system'
import { BACK_BUTTON_WIDTH, HEADER_EDGE } from './HeaderLeft'

export interface HeaderTitleLook {
  headerTitleAlign?: 'center' | 'left'
  /** Makes up for a missing back button. */
  isNeedBackNavOffset?: boolean
  headerTitleStyle?: StyleProp<TextStyle>
  handlePress?(): void
  maxTitleLength?: number
  /** Right after the title. */
  help?: ReactNode
}

export function HeaderTitle({
  children,
  headerTitleAlign,
  isNeedBackNavOffset,
  headerTitleStyle,
  handlePress,
  maxTitleLength,
  help,
}: HeaderTitleLook & { children?: string }) {
  const { width } = useWindowDimensions()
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
        // As much room at its right as the back button takes at its left.
        (android || left) && { width: width - 2 * (HEADER_EDGE + BACK_BUTTON_WIDTH) },
        android && isNeedBackNavOffset && styles.offset,
      ]}
    >
      {handlePress ? (
        <Pressable role="button" style={styles.pressable} onPress={handlePress}>
          {title}
        </Pressable>
      ) : (
        title
      )}
      {help}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  offset: { left: BACK_BUTTON_WIDTH },
  pressable: { flexShrink: 1 },
})
