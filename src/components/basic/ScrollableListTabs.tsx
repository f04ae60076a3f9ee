import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Dimension } from '@/theme/index'
import type { ListTabsProps } from './ListTabs'
import { type TabItem, TextTab } from './tabs/TextTab'

/** `ListTabs` that scroll sideways and keep the active tab in view. A press counts once `activeKey` follows it. */
export function ScrollableListTabs<Tab extends TabItem>(props: ListTabsProps<Tab>) {
  const { tabs, activeKey, onPress, style, ...look } = props
  const scroll = useRef<ScrollView>(null)
  const rightEdges = useRef(new Map<unknown, number>())

  useEffect(() => reveal(scroll.current, rightEdges.current.get(activeKey)), [activeKey])

  return (
    <ScrollView
      ref={scroll}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={[styles.row, style]}
    >
      {tabs.map((tab) => (
        <TextTab
          key={String(tab.key)}
          {...look}
          partStyles
          tab={tab}
          active={tab.key === activeKey}
          onPress={() => onPress?.(tab)}
          onLayout={({ nativeEvent: { layout } }) => {
            rightEdges.current.set(tab.key, layout.x + layout.width)
            if (tab.key === activeKey) reveal(scroll.current, rightEdges.current.get(activeKey))
          }}
        />
      ))}
    </ScrollView>
  )
}

function reveal(scroll: ScrollView | null, rightEdge = 0) {
  scroll?.scrollTo({ x: Math.max(rightEdge - Dimension.deviceW, 0), animated: true })
}

const styles = StyleSheet.create({ row: { flexGrow: 0 } })
