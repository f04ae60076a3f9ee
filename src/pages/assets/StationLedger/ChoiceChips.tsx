import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props<Key> {
  options: readonly { label: string; key: Key }[]
  chosen: Key
  onChoose: (key: Key) => void
}

/** Four to a line; one is always chosen. */
export const ChoiceChips = <Key extends string>({ options, chosen, onChoose }: Props<Key>) => (
  <View role="radiogroup" style={styles.chips}>
    {options.map(({ label, key }) => (
      <Pressable
        key={key}
        role="radio"
        aria-checked={key === chosen}
        onPress={() => onChoose(key)}
        style={styles.place}
      >
        <View style={[styles.chip, key === chosen && styles.chosen]}>
          <Text numberOfLines={1} style={[styles.label, key === chosen && styles.chosenLabel]}>
            {label}
          </Text>
        </View>
      </Pressable>
    ))}
  </View>
)

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 10, paddingHorizontal: 11 },
  place: { width: '25%', padding: 5 },
  chip: {
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.transparent,
    backgroundColor: '#F5F5F5',
  },
  chosen: { borderColor: Colors.blue, backgroundColor: 'rgba(10,117,238,0.08)' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  chosenLabel: { fontWeight: '500', color: Colors.blue },
})
