import type { ComponentType } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { PageContainer } from '@/components/page/PageContainer'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors } from '@/theme'
import { Buttons } from './Buttons'
import { Cards } from './Cards'
import { Devices } from './Devices'
import { Dialogs } from './Dialogs'
import { Figures } from './Figures'
import { Gates } from './Gates'
import { Inputs } from './Inputs'
import { Marks } from './Marks'
import { Monitoring } from './Monitoring'
import { PackageSamples } from './PackageSamples'
import { Revenue } from './Revenue'
import { Rows } from './Rows'
import { Steps } from './Steps'
import { Storage } from './Storage'
import { TabStrips } from './TabStrips'
import { Texts } from './Texts'

const families = {
  buttons: ['按钮', Buttons],
  inputs: ['输入', Inputs],
  texts: ['文字', Texts],
  cards: ['卡片', Cards],
  rows: ['行', Rows],
  marks: ['标记', Marks],
  tabs: ['页签', TabStrips],
  steps: ['步骤', Steps],
  dialogs: ['弹窗', Dialogs],
  figures: ['指标', Figures],
  revenue: ['收益', Revenue],
  gates: ['关口', Gates],
  devices: ['设备', Devices],
  storage: ['储能', Storage],
  monitoring: ['监控', Monitoring],
  package: ['基础包', PackageSamples],
} satisfies Record<string, [label: string, Samples: ComponentType]>

type Family = keyof typeof families

const tabs = Object.entries(families).map(([key, [label]]) => ({ key: key as Family, label }))

/** The components and states that the gallery leaves out: `tavio.open('ComponentStates', { family: 'cards' })`. */
export default function ComponentStates({ route }: { route: { params?: { family?: Family } } }) {
  const [family, setFamily] = useFollowingState(route.params?.family ?? 'buttons')
  const [title, Samples] = families[family]
  return (
    <PageContainer title={`组件 · ${title}`}>
      <ListTabs tabs={tabs} activeKey={family} onPress={({ key }) => setFamily(key)} style={styles.tabs} />
      <ScrollView key={family} contentContainerStyle={styles.samples}>
        <Samples />
      </ScrollView>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  tabs: { flexWrap: 'wrap', paddingLeft: 8, backgroundColor: Colors.white },
  samples: { padding: 16, gap: 16 },
})
