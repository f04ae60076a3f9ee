import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { G6Graph } from '@/components/graph/G6Graph'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useParams } from '@/hooks/useParams'
import { Colors } from '@/theme'
import { deviceTree, mountingTree } from './trees'

/** A tree to tap, move and zoom, and what it tells the app of that. */
export default function GraphSample() {
  const { kind = 'mounting', size = 5 } = useParams<'GraphSample'>()
  const [round, setRound] = useState(0)
  const [heard, setHeard] = useState<string[]>([])
  const places = useMemo(() => mountingTree(size, round), [size, round])
  const devices = useMemo(() => deviceTree(size, round), [size, round])
  const tell = (text: string) => setHeard((last) => [...last, text])
  return (
    <PageContainer title="拓扑图示例" safeAreaShown>
      {kind === 'mounting' ? (
        <G6Graph kind="mounting" tree={places} onPress={({ name }) => tell(name)} />
      ) : (
        <G6Graph
          kind="devices"
          tree={devices}
          onPress={({ deviceThing }, figure) =>
            tell([deviceThing?.name, deviceThing?.rRealTimeTagInfos?.[figure ?? -1]?.label].filter(Boolean).join(' '))
          }
        />
      )}
      <View style={styles.foot}>
        <Text style={styles.heard}>{heard.length > 0 ? `${heard.length}. ${heard.at(-1)}` : '点一点节点'}</Text>
        <Button size="base" onPress={() => setRound(round + 1)}>
          新的数据
        </Button>
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  foot: { padding: 16, backgroundColor: Colors.white },
  heard: { marginBottom: 16, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
