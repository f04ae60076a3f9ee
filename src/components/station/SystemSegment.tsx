import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { Sideways } from '@/components/basic/Sideways'
import { useActiveInView } from '@/components/basic/tabs/useActiveInView'
import { Text } from '@/components/text/Text'
import { Colors, Dimension, scaleFont } from '@/theme'
import { MISSING } from '@/utils/number'

interface Props<Key> {
  items: readonly { key: Key; label?: string | null }[]
  activeKey?: Key
  onChange: (key: Key) => void
  style?: StyleProp<ViewStyle>
}

/** One of a station's systems, or of the views on it, is chosen. */
export function SystemSegment<Key extends string | number>({ items, activeKey, onChange, style }: Props<Key>) {
  const { scroll, onEntryLayout } = useActiveInView(activeKey, EDGE)
  return (
    <Sideways ref={scroll} role="tablist" style={[styles.row, style]} contentContainerStyle={styles.chips}>
      {items.map(({ key, label }) => {
        const active = key === activeKey
        return (
          <TouchableOpacity
            key={key}
            role="tab"
            aria-selected={active}
            onPress={() => onChange(key)}
            onLayout={(event) => onEntryLayout(key, event)}
            style={[styles.chip, active && styles.active]}
          >
            <Text numberOfLines={1} style={[styles.label, active && styles.activeLabel]}>
              {label || MISSING}
            </Text>
          </TouchableOpacity>
        )
      })}
    </Sideways>
  )
}

/** Chips come from the very edge of the screen, and begin where the cards below do. */
const EDGE = Dimension.marginMedium

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginHorizontal: -EDGE },
  chips: { gap: 8, paddingHorizontal: EDGE },
  chip: {
    maxWidth: scaleFont(130),
    minWidth: scaleFont(64),
    alignItems: 'center',
    paddingVertical: 6,
    // A name of eight signs fits: the last ones tell the systems of a station apart.
    paddingHorizontal: 7,
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: 4,
    backgroundColor: Colors.white,
  },
  active: { borderColor: Colors.primary, backgroundColor: '#E7F1FD' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  activeLabel: { fontWeight: 'bold', color: Colors.primary },
})
