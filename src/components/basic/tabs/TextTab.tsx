import { LinearGradient } from 'expo-linear-gradient'
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, toTheRight } from '@/theme'

export interface TabItem {
  key: unknown
  label: string
  /** Draws a red dot. */
  isMark?: boolean
}

export interface TextTabLook {
  /** Box around each tab. */
  validTabStyle?: StyleProp<ViewStyle>
  /** Touch area. */
  tabStyle?: StyleProp<ViewStyle>
  tabsItemStyle?: StyleProp<ViewStyle>
  tabTextStyle?: StyleProp<TextStyle>
  /** Underline. */
  bottomWrapStyle?: StyleProp<ViewStyle>
}

interface TextTabProps extends TextTabLook, Pick<ViewProps, 'onLayout'> {
  /** Whether the parts take the styles given for them. */
  partStyles: boolean
  tab: TabItem
  active: boolean
  onPress: () => void
}

/** A tab made of its label, with a gradient under the active one. */
export function TextTab({
  tab,
  active,
  onPress,
  onLayout,
  partStyles,
  validTabStyle,
  tabStyle,
  tabTextStyle,
  ...look
}: TextTabProps) {
  const touchArea = (
    <Pressable role="tab" aria-selected={active} onPress={onPress} style={tabStyle}>
      <View style={[styles.column, partStyles && look.tabsItemStyle]}>
        {tab.isMark ? <View style={styles.mark} /> : null}
        <Text style={[styles.label, active && styles.activeLabel, tabTextStyle]}>{tab.label}</Text>
        <LinearGradient
          colors={active ? ['#4D51D5', '#C84773'] : ['#ffffff00', '#ffffff00']}
          {...toTheRight}
          style={[styles.underline, partStyles && look.bottomWrapStyle]}
        />
      </View>
    </Pressable>
  )
  if (!partStyles) return touchArea
  return (
    <View style={validTabStyle} onLayout={onLayout}>
      {touchArea}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  mark: { position: 'absolute', top: 0, right: 0, width: 6, height: 6, borderRadius: 3, backgroundColor: '#F2192F' },
  label: {
    marginTop: 2,
    marginRight: 7,
    marginBottom: 10,
    fontSize: 14,
    fontWeight: '400',
    lineHeight: 20,
    color: Colors.txtDesc,
  },
  activeLabel: { fontWeight: 'bold', color: Colors.txtDark },
  underline: { width: 26, height: 3, marginRight: 7, borderRadius: 1.5 },
})
