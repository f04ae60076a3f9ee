import { useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ImageBackground, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import background from '@/assets/img/brand/station-detail-header-bg.png'
import profit from '@/assets/img/tabs/profit.png'
import { Button } from '@/components/basic/Button'
import { Tabs, type TabsItem } from '@/components/basic/Tabs'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

const setA: readonly TabsItem[] = [
  { key: 'tab1', label: '收益', icon: profit, url: 'tab1', component: ProfitTab, params: { id: 1 } },
  { key: 'tab2', label: '运行', url: 'tab2', component: ProfitTab, params: { id: 2 } },
]

const setB: readonly TabsItem[] = [
  { key: 'tab1', label: '收益', url: 'tab1', component: ProfitTab },
  { key: 'tab2', label: '运行', url: 'tab2', component: RunTab },
  { key: 'tab3', label: '收益1', url: 'tab3', component: ProfitTab },
  { key: 'tab4', label: '运行1', url: 'tab4', component: RunTab },
]

export default function TabsDemo() {
  const [tabs, setTabs] = useState(setA)
  const { bottom } = useSafeAreaInsets()
  return (
    <ImageBackground source={background} style={[styles.page, { paddingBottom: bottom }]}>
      <Tabs tabs={tabs} activeKey="tab2" onPress={(tab) => console.log(tab)} />
      <Button type="primary" onPress={() => setTabs(setB)}>
        切换
      </Button>
    </ImageBackground>
  )
}

function ProfitTab() {
  const route = useRoute()
  console.log('route', route)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the parameters is told.
  useEffect(() => console.log('route changed'), [route.params])
  return <Lines of="Profit" />
}

function RunTab() {
  return <Lines of="Run" />
}

const Lines = ({ of: name }: { of: string }) => (
  <PageContainer headerShown={false}>
    <Text style={{ color: Colors.black }}>{[name, name, name, 'Demo', 'Demo'].join('\n')}</Text>
  </PageContainer>
)

const styles = StyleSheet.create({ page: { flex: 1 } })
