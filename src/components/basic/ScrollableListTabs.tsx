import { StyleSheet } from 'react-native'
import type { ListTabsProps } from './ListTabs'
import { Sideways } from './Sideways'
import { type TabItem, TextTab } from './tabs/TextTab'
import { useActiveInView } from './tabs/useActiveInView'

/** `ListTabs` that scroll sideways and keep the active tab in view. A press counts once `activeKey` follows it. */
export function ScrollableListTabs<Tab extends TabItem>(props: ListTabsProps<Tab>) {
  const { tabs, activeKey, onPress, style, ...look } = props
  const { scroll, onEntryLayout } = useActiveInView(activeKey)

  return (
    <Sideways ref={scroll} role="tablist" style={[styles.row, style]}>
      {tabs.map((tab) => (
        <TextTab
          key={String(tab.key)}
          {...look}
          partStyles
          tab={tab}
          active={tab.key === activeKey}
          onPress={() => onPress?.(tab)}
          onLayout={(event) => onEntryLayout(tab.key, event)}
        />
      ))}
    </Sideways>
  )
}

const styles = StyleSheet.create({ row: { flexGrow: 0 } })
