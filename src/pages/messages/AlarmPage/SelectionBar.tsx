import { Image, Pressable, StyleSheet, View } from 'react-native'
import checked from '@/assets/img/common/checked.png'
import unchecked from '@/assets/img/common/unchecked.png'
import { Button } from '@/components/basic/Button'
import { Text } from '@/components/text/Text'
import { Colors, touchRoom } from '@/theme'
import type { Selection } from './useSelection'

interface TickProps {
  label: string
  /** Stands beside the box; without it only screen readers tell the label. */
  showsLabel?: boolean
  ticked: boolean
  onPress: () => void
}

export const Tick = ({ label, showsLabel, ticked, onPress }: TickProps) => (
  <Pressable role="checkbox" aria-label={label} aria-checked={ticked} onPress={onPress} style={styles.tick}>
    <Image source={ticked ? checked : unchecked} fadeDuration={0} style={styles.box} />
    {showsLabel && <Text style={styles.label}>{label}</Text>}
  </Pressable>
)

interface Props {
  selection: Selection
  /** Opens the choice. */
  operateText: string
  onConfirm: () => void
}

/** Under a list: begins to choose several rows, and ends it. */
export function SelectionBar({ selection, operateText, onConfirm }: Props) {
  const { isOpen, setOpen, chosen, hasAll, isEmpty, toggleAll, clear } = selection
  if (!isOpen) {
    return (
      <View style={styles.bar}>
        <Button type="primary" size="base" style={styles.operate} disabled={isEmpty} onPress={() => setOpen(true)}>
          {operateText}
        </Button>
      </View>
    )
  }
  return (
    <View style={styles.bar}>
      <Tick label="全选" showsLabel ticked={hasAll} onPress={toggleAll} />
      <View style={styles.buttons}>
        <Button size="base" style={styles.button} onPress={clear}>
          取消
        </Button>
        <Button type="primary" size="base" style={styles.button} disabled={chosen.length === 0} onPress={onConfirm}>
          确定
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    height: 60,
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
  },
  operate: { flex: 1, marginBottom: 0 },
  tick: { ...touchRoom(12), flexDirection: 'row', alignItems: 'center', gap: 6 },
  box: { width: 16, height: 16 },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  buttons: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  button: { flexShrink: 1, width: 125, marginBottom: 0 },
})
