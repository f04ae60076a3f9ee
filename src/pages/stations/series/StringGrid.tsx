import { StyleSheet, View } from 'react-native'
import { LmSwitch } from '@/components/form/LmSwitch'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors, columnOf } from '@/theme'
import { MISSING } from '@/utils/number'
import type { StringRow } from './stringRows'

interface Props {
  strings: readonly StringRow[]
  /** Shows switches in place of the currents. */
  onToggle?: (number: number, isOn: boolean) => void
}

export const StringGrid = ({ strings, onToggle }: Props) => (
  <View style={styles.grid}>
    {strings.map(({ number, isOn, current }) => (
      <View key={number} style={styles.place}>
        <View style={styles.cell}>
          <Text style={[styles.name, !isOn && styles.off]}>组串{number}</Text>
          {onToggle ? (
            <LmSwitch aria-label={`组串${number}`} value={isOn} onValueChange={(wanted) => onToggle(number, wanted)} />
          ) : (
            <Current isOn={isOn} current={current} />
          )}
        </View>
      </View>
    ))}
  </View>
)

const Current = ({ isOn, current }: Pick<StringRow, 'isOn' | 'current'>) => (
  <View style={styles.line}>
    <TextNumber style={[styles.current, !isOn && styles.none]}>{(isOn && current) || MISSING}</TextNumber>
    {isOn && <Text style={styles.unit}>A</Text>}
  </View>
)

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 10 },
  place: { width: columnOf(3), paddingHorizontal: 6 },
  cell: {
    height: 84,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderDark,
    borderRadius: 4,
  },
  name: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  off: { color: '#B3B3B3' },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 2 },
  current: { fontSize: 20, lineHeight: 26, color: Colors.txtDark },
  none: { color: '#919191' },
  unit: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})
