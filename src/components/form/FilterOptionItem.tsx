import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import type { PickerOption } from './useOptionsList'

interface Props<Target, Value> {
  title?: string
  /** What the group filters by; handed back with each tap. */
  target: Target
  options?: readonly PickerOption<Value>[]
  selected: readonly Value[]
  /** A chosen chip was tapped, or one that is not. The owner decides what that means. */
  onOptionChange: (target: Target, value: Value) => void
  /** Of each chip. */
  minWidth?: number
  /** Above the title. */
  top?: number
}

/** A titled group of chips in a filter. */
export function FilterOptionItem<Target, Value>({
  title,
  target,
  options = [],
  selected,
  onOptionChange,
  minWidth = 0,
  top = 20,
}: Props<Target, Value>) {
  return (
    <View role="group" aria-label={title}>
      <Text style={[styles.title, { marginTop: top }]}>{title}</Text>
      <View style={styles.chips}>
        {options.map(({ label, value }) => {
          const chosen = selected.includes(value)
          return (
            <Pressable
              key={String(value)}
              role="checkbox"
              aria-checked={chosen}
              onPress={() => onOptionChange(target, value)}
              style={[styles.chip, { minWidth }, chosen && styles.chosen]}
            >
              <Text numberOfLines={1} style={[styles.label, chosen && styles.chosenLabel]}>
                {label}
              </Text>
            </Pressable>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { marginLeft: 16, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  // Four short ones have room on a phone 360 wide.
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, paddingLeft: 16, paddingRight: 8 },
  chip: {
    flexShrink: 1,
    height: 32,
    marginTop: 16,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.borderDark,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.blue, backgroundColor: 'rgba(10,117,238,0.1)' },
  label: { fontSize: 14, lineHeight: 20, color: '#323233', textAlign: 'center' },
  chosenLabel: { color: Colors.blue },
})
