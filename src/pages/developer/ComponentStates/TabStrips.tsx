/*
 * Shows the tab strips in their variants, with few and with many tabs. The first `Tabs` renders
 * its content as children from `shown`, the second takes a `component` per tab, and the scrollable
 * strip is controlled through `active`.
 */
import { useState } from 'react'
import { View } from 'react-native'
import profit from '@/assets/img/tabs/profit.png'
import { ListTabs } from '@/components/basic/ListTabs'
import { ScrollableListTabs } from '@/components/basic/ScrollableListTabs'
import { Tabs } from '@/components/basic/Tabs'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { boxes, Sample } from './Sample'

const Page = () => <Text>页签自己的页面</Text>

/**
 * Only the first tab has an icon. `withScreens` copies these entries and reuses each key as the
 * `url`, so keys must be unique.
 */
const three = [
  { key: 'run', label: '运行', icon: profit },
  { key: 'profit', label: '收益' },
  { key: 'alarm', label: '告警' },
]
/** A page holds one strip with screens of its own at most. */
const withScreens = three.map((tab) => ({ ...tab, component: Page, url: tab.key }))
const gradient = ['#4D51D5', '#C84773'] as const
/**
 * The middle entry carries `isMark` and is also the active one in the sample.
 */
const list = [
  { key: 1, label: '全部' },
  { key: 2, label: '待处理', isMark: true },
  { key: 3, label: '已完成' },
]
/**
 * Keys start at 0 and labels at 1, so key 9 is 第10类应用.
 */
const long = Array.from({ length: 12 }, (_, index) => ({ key: index, label: `第${index + 1}类应用` }))

export function TabStrips() {
  // Starts with the label of the tab whose key is 'profit'; change it together with `activeKey`,
  // or the first content will belong to another tab.
  const [shown, setShown] = useState('收益')
  // Starts near the end of the twelve tabs, so the strip opens with a late tab active. A press
  // stores the tab's key here.
  const [active, setActive] = useState(9)
  return (
    <>
      <Sample name="Tabs" style={{ height: 130, backgroundColor: Colors.blue }}>
        <Tabs tabs={three} activeKey="profit" onPress={({ label }) => setShown(label)}>
          <Text style={{ color: Colors.txtWhite }}>{`${shown}的内容`}</Text>
        </Tabs>
      </Sample>
      <Sample name="Tabs：渐变下划线" style={{ height: 130, backgroundColor: Colors.white }}>
        <Tabs
          tabs={withScreens}
          activeKeyColor={Colors.txtDark}
          textColor={Colors.txtLight}
          borderBottomGradientColor={gradient}
          borderBottomWrapperStyle={{ width: 40 }}
        />
      </Sample>
      <Sample name="ListTabs" style={boxes.white}>
        <ListTabs tabs={list} activeKey={2} />
      </Sample>
      <Sample name="ScrollableListTabs" style={{ marginHorizontal: -16, backgroundColor: Colors.white }}>
        <View>
          <ScrollableListTabs
            tabs={long}
            activeKey={active}
            onPress={({ key }) => setActive(key)}
            validTabStyle={{ padding: 8 }}
          />
        </View>
      </Sample>
    </>
  )
}
