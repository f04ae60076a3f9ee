import { useMemo } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import tick from '@/assets/img/pickers/select-option-active.png'
import { Text } from '@/components/text/Text'
import { useEvent } from '@/hooks/useEvent'
import { Colors, Dimension } from '@/theme/index'
import { ROW_HEIGHT } from './select/listMeasures'

export interface PickerOption<Value = unknown> {
  label: string
  /** Chosen when it is strictly equal: 1 and "1" are two options. */
  value: Value
}

/** The rows of a list of options, the chosen one ticked. */
export function useOptionsList<Value>(
  options: readonly PickerOption<Value>[] = [],
  value: Value | undefined,
  onSelect: (value: Value) => void,
) {
  const select = useEvent(onSelect)
  return useMemo(
    () =>
      options.map((option) => {
        const chosen = option.value === value
        return (
          <Pressable
            key={`${typeof option.value} ${option.value}`}
            role="option"
            aria-selected={chosen}
            style={styles.row}
            onPress={() => select(option.value)}
          >
            <Text numberOfLines={2} style={[styles.label, chosen && styles.chosen]}>
              {option.label}
            </Text>
            {chosen ? <Image source={tick} fadeDuration={0} style={styles.tick} /> : null}
          </Pressable>
        )
      }),
    [options, value, select],
  )
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Dimension.paddingMedium,
  },
  label: { flex: 1, fontSize: Dimension.fontBase, lineHeight: 17, color: Colors.txtDark },
  chosen: { color: Colors.blue },
  tick: { width: 14, height: 10, marginLeft: 8 },
})
