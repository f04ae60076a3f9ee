import { useState } from 'react'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import question from '@/assets/img/common/question.png'
import arrowDown from '@/assets/img/components/icon-arrow-bottom.png'
import { Card } from '@/components/basic/Card'
import { HelpTipModal } from '@/components/dialog/HelpTipModal'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import type { BatteryTreeNode } from '@/services/endpoints/storage.records'
import { useApi } from '@/services/useApi'
import { Colors, touchRoom } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { firstNode } from './batteryTree'
import { ConsistencyResult } from './ConsistencyResult'
import { TreeSelectModal } from './TreeSelectModal'

/** How well the batteries of a storage agree: all of them, some, or the cells of one. */
export function BatteryConsistency({ id }: { id: string }) {
  const { storageMonitor } = useApi()
  const [tree, loadTree] = useLoad(storageMonitor.tree, { id })
  const roots = entriesOf(tree.data?.data?.dataList)
  const [choice, setChoice] = useState<{ id: string; node: BatteryTreeNode }>()
  const node = choice?.id === id ? choice.node : firstNode(roots)
  const [analysis, analyze] = useLoad(storageMonitor.analyze, node ? { id: node.id, type: node.type } : null)
  const request = node ? analysis : tree
  return (
    <Card
      titleMask
      title={<Title />}
      options={[
        <NodePicker key="picker" roots={roots} chosen={node} onChoose={(chosen) => setChoice({ id, node: chosen })} />,
      ]}
    >
      <LoadFrame request={request} onRetry={node ? analyze : loadTree}>
        {request.data ? <ConsistencyResult analysis={analysis.data?.data} /> : <View style={styles.result} />}
      </LoadFrame>
    </Card>
  )
}

const Title = () => (
  <View style={styles.title}>
    <Text role="heading" numberOfLines={1} style={styles.name}>
      电池一致性分析
    </Text>
    <HelpTipModal title="提示" content="可用于评估电池单元性能一致性偏差">
      <Image source={question} fadeDuration={0} style={styles.help} />
    </HelpTipModal>
  </View>
)

interface PickerProps {
  roots: readonly BatteryTreeNode[]
  chosen?: BatteryTreeNode
  onChoose: (node: BatteryTreeNode) => void
}

function NodePicker({ roots, chosen, onChoose }: PickerProps) {
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <TouchableOpacity role="button" aria-label="选择电池簇" onPress={() => setOpen(true)} style={styles.picker}>
        <Text numberOfLines={1} style={styles.chosen}>
          {chosen?.name}
        </Text>
        <Image source={arrowDown} fadeDuration={0} style={styles.arrow} />
      </TouchableOpacity>
      <TreeSelectModal
        title="请选择电池簇"
        visible={open}
        onClose={close}
        data={roots}
        chosenId={chosen?.id}
        onSelect={(node) => {
          close()
          onChoose(node)
        }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  result: { height: 200 },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  help: { width: 15, height: 15 },
  picker: { flexDirection: 'row', alignItems: 'center', ...touchRoom(10) },
  chosen: { maxWidth: 140, fontSize: 12, lineHeight: 18, color: Colors.txtDark },
  arrow: { width: 12, height: 12, marginLeft: 4 },
})
