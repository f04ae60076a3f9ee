import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors, Dimension } from '@/theme/index'
import { OptionsModal } from './OptionsModal'

export interface SheetOption {
  key?: string | number
  /** The text shown. */
  value: string
  selected?: boolean
}

interface Props<Option> {
  visible: boolean
  optionArr: Option[]
  onPress?(option: Option): void
  /** Called after every choice, too. */
  onClose(): void
}

/** A bottom list of which one option is chosen. */
export function ActionSheetOptions<Option extends SheetOption>({
  visible,
  optionArr,
  onPress,
  onClose,
}: Props<Option>) {
  const [options, setOptions] = useFollowingState(optionArr)

  function choose(chosen: Option) {
    setOptions(options.map((option) => ({ ...option, selected: option.key === chosen.key })))
    onPress?.({ ...chosen, selected: true })
    onClose()
  }

  return (
    <OptionsModal visible={visible} onClose={onClose} isSafeArea maskClosable>
      <ScrollView style={styles.list}>
        {options.map((option) => (
          <Pressable
            key={option.key ?? option.value}
            role="radio"
            aria-checked={option.selected ?? false}
            style={styles.row}
            onPress={() => choose(option)}
          >
            <Text style={[styles.text, option.selected && styles.selected]}>{option.value}</Text>
          </Pressable>
        ))}
      </ScrollView>
      <View style={styles.gap} />
      <Pressable role="button" style={styles.cancel} onPress={onClose}>
        <Text style={styles.text}>取消</Text>
      </Pressable>
    </OptionsModal>
  )
}

const styles = StyleSheet.create({
  list: { maxHeight: Dimension.deviceH - 300 },
  row: { paddingHorizontal: 16, paddingVertical: 18, borderBottomWidth: 0.5, borderBottomColor: '#EEEEEE' },
  text: { fontSize: 18, color: Colors.txtDark, textAlign: 'center' },
  selected: { color: Colors.blue },
  gap: { height: 8, backgroundColor: '#F5F5F5' },
  cancel: { paddingVertical: 18 },
})
