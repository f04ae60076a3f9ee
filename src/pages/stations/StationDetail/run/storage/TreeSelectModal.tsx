import { useState } from 'react'
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import arrow from '@/assets/img/common/arrow_right.png'
import { TitleModal } from '@/components/dialog/TitleModal'
import { Text } from '@/components/text/Text'
import type { BatteryTreeNode } from '@/services/endpoints/storage.records'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

interface ListProps {
  data: readonly BatteryTreeNode[]
  chosenId?: string
  onSelect: (node: BatteryTreeNode) => void
}

interface Props extends ListProps {
  title: string
  visible: boolean
  onClose: () => void
}

/** A sheet with a tree, of which one node is chosen. */
export const TreeSelectModal = ({ title, visible, onClose, ...list }: Props) => (
  <TitleModal title={title} visible={visible} onClose={onClose}>
    <ScrollView style={styles.sheet}>
      <TreeSelectList {...list} />
    </ScrollView>
  </TitleModal>
)

const TreeSelectList = ({ data, ...list }: ListProps) =>
  data.map((node) => <TreeNode key={node.id} node={node} {...list} />)

function TreeNode({ node, chosenId, onSelect }: Omit<ListProps, 'data'> & { node: BatteryTreeNode }) {
  const [open, setOpen] = useState(false)
  const children = entriesOf(node.children)
  return (
    <View>
      <View style={styles.row}>
        {children.length > 0 ? (
          <TouchableOpacity
            role="button"
            aria-expanded={open}
            aria-label={open ? '收起' : '展开'}
            onPress={() => setOpen(!open)}
            style={styles.toggle}
          >
            <Image source={arrow} fadeDuration={0} style={[styles.arrow, open && styles.down]} />
          </TouchableOpacity>
        ) : (
          <View style={styles.noToggle} />
        )}
        <TouchableOpacity
          role="option"
          aria-selected={node.id === chosenId}
          // Its only child says the same.
          disabled={children.length === 1}
          onPress={() => onSelect(node)}
          style={styles.label}
        >
          <Text numberOfLines={1} style={[styles.name, node.id === chosenId && styles.chosen]}>
            {node.name || MISSING}
          </Text>
        </TouchableOpacity>
      </View>
      {open && (
        <View style={styles.children}>
          <TreeSelectList data={children} chosenId={chosenId} onSelect={onSelect} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { height: 200, marginTop: 8, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  toggle: { width: 36, height: 40, alignItems: 'center', justifyContent: 'center' },
  noToggle: { width: 36 },
  arrow: { width: 20, height: 20 },
  down: { transform: [{ rotate: '90deg' }] },
  label: { flex: 1, height: 40, justifyContent: 'center' },
  name: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  chosen: { fontWeight: 'bold', color: Colors.primary },
  children: { marginLeft: 20 },
})
