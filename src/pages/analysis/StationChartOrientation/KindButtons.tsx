import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { DailyCurveType } from '@/services/endpoints/dailyCurves.records'
import { Colors } from '@/theme'
import { useKindNames } from './useKindNames'

interface Props {
  kind: DailyCurveType
  onChange: (kind: DailyCurveType) => void
}

const kinds: readonly DailyCurveType[] = ['profit', 'elec', 'selfUse']

export function KindButtons({ kind, onChange }: Props) {
  const names = useKindNames()
  return (
    <View role="radiogroup" style={styles.row}>
      {kinds.map((each) => (
        <Pressable
          key={each}
          role="radio"
          aria-checked={each === kind}
          onPress={() => onChange(each)}
          style={[styles.button, each === kind && styles.chosen]}
        >
          <Text style={[styles.text, each === kind && styles.chosenText]}>{names[each]}</Text>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 8 },
  button: {
    flexShrink: 1,
    width: 96,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '#F8F8F8',
  },
  chosen: { backgroundColor: 'rgba(10, 117, 238, 0.10)' },
  text: { fontSize: 13, color: Colors.txtLight },
  chosenText: { fontWeight: 'bold', color: Colors.blue },
})
