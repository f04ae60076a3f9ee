import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useWorkspace } from '@/workspace/useWorkspace'
import { type TabItem, TextTab, type TextTabLook } from './tabs/TextTab'

export interface ListTabsProps<Tab> extends TextTabLook {
  tabs: readonly Tab[]
  activeKey?: unknown
  onPress?: (tab: Tab) => void
  style?: StyleProp<ViewStyle>
}

/** A row of text tabs over a list. */
export function ListTabs<Tab extends TabItem>({ tabs, activeKey, onPress, style, ...look }: ListTabsProps<Tab>) {
  const { partStyles } = useWorkspace().look.listTabs
  const [active, setActive] = useFollowingState(activeKey)
  return (
    <View role="tablist" style={[styles.row, style]}>
      {tabs.map((tab) => (
        <TextTab
          key={String(tab.key)}
          {...look}
          partStyles={partStyles}
          tab={tab}
          active={tab.key === active}
          onPress={() => {
            setActive(tab.key)
            onPress?.(tab)
          }}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } })
