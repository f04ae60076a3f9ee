/*
 * Offers three chips, of which one is chosen, to filter stations by whether the smart algorithm is
 * in use. The component keeps no state: the parent passes the filter in and receives a new one on
 * each press.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

/** Whether the inverters of a station keep its power factor up; "" for all stations. */
export interface AlgorithmFilter {
  /**
   * The empty text stands for no filter, since false already means stations without the algorithm.
   */
  isFilterWhitelist: boolean | ''
}

const options = [
  { label: '全部', value: '' },
  { label: '已启用智能算法', value: true },
  { label: '未启用智能算法', value: false },
] as const

interface Props {
  chosen: AlgorithmFilter
  /**
   * Receives a whole filter object, ready to be stored and spread into the query.
   */
  onChoose: (filter: AlgorithmFilter) => void
}

export const AlgorithmChips = ({ chosen, onChoose }: Props) => (
  <View role="radiogroup" style={styles.chips}>
    {options.map(({ label, value }) => {
      // The comparison must be strict: '' == false is true in JavaScript, so a loose one would
      // mark both "全部" and "未启用智能算法" as chosen.
      const isChosen = value === chosen.isFilterWhitelist
      return (
        <Pressable
          key={label}
          role="radio"
          aria-checked={isChosen}
          onPress={() => onChoose({ isFilterWhitelist: value })}
          style={[styles.chip, isChosen && styles.chosen]}
        >
          <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
        </Pressable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 8 },
  chip: {
    height: 32,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: '#D6D6D6',
    backgroundColor: '#F4F4F4',
  },
  chosen: { borderColor: Colors.blue, backgroundColor: 'rgba(10, 117, 238, 0.1)' },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  chosenLabel: { color: Colors.txtDark },
})
