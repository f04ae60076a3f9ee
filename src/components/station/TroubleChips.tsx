import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

export interface TroubleCount<Key> {
  key: Key
  label?: string
  count: number | string
}

interface Props<Key> {
  troubles: readonly TroubleCount<Key>[]
  selected?: Key
  onSelect: (key: Key) => void
  style?: StyleProp<ViewStyle>
}

/** How many stations are in each kind of trouble; one kind is chosen. */
export function TroubleChips<Key extends string | number>({ troubles, selected, onSelect, style }: Props<Key>) {
  return (
    <View role="tablist" style={[styles.row, style]}>
      {troubles.map(({ key, label, count }) => {
        const active = key === selected
        return (
          <TouchableOpacity
            key={key}
            role="tab"
            aria-selected={active}
            activeOpacity={0.7}
            onPress={() => onSelect(key)}
            style={[styles.chip, active && styles.active]}
          >
            <Text style={[homeCardStyles.figure, homeCardStyles.error, styles.count]}>{count}</Text>
            <Text style={[styles.label, active && styles.activeLabel]}>{label}</Text>
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  chip: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Colors.bgLight,
    borderRadius: 8,
    backgroundColor: Colors.bgLight,
  },
  active: { borderColor: '#FF4F45', backgroundColor: '#FFF3F2' },
  count: { fontSize: 20, lineHeight: 24 },
  label: { marginTop: 2, fontSize: 12, lineHeight: 16, color: Colors.txtLight },
  activeLabel: { fontWeight: 'bold', color: Colors.txtDark },
})
