import { Image, Pressable, StyleSheet } from 'react-native'
import checked from '@/assets/img/common/checked.png'
import unchecked from '@/assets/img/common/unchecked.png'
import { FootBar, FootButton } from '@/components/page/FootBar'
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
      <FootBar>
        <FootButton type="primary" disabled={isEmpty} onPress={() => setOpen(true)}>
          {operateText}
        </FootButton>
      </FootBar>
    )
  }
  return (
    <FootBar>
      <Tick label="全选" showsLabel ticked={hasAll} onPress={toggleAll} />
      <FootButton onPress={clear}>取消</FootButton>
      <FootButton type="primary" disabled={chosen.length === 0} onPress={onConfirm}>
        确定
      </FootButton>
    </FootBar>
  )
}

const styles = StyleSheet.create({
  tick: { ...touchRoom(12), flexDirection: 'row', alignItems: 'center', gap: 6 },
  box: { width: 16, height: 16 },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
