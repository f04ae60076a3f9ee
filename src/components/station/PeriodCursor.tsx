import { useEffect, useState } from 'react'
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { isBrowser } from '@/platform/system'
import { Colors } from '@/theme'

interface Props<Key> {
  periods: readonly { key: Key; label: string }[]
  active: Key
  onChange: (key: Key) => void
}

/** Day, month or year, one below the other, with a cursor that runs along them. */
export function PeriodCursor<Key extends string>({ periods, active, onChange }: Props<Key>) {
  const index = periods.findIndex(({ key }) => key === active)
  const step = HEIGHT / periods.length
  const top = step * (Math.max(index, 0) + 0.5) - CURSOR / 2
  const [translateY] = useState(() => new Animated.Value(top))
  useEffect(() => {
    Animated.spring(translateY, { toValue: top, useNativeDriver: !isBrowser }).start()
  }, [translateY, top])

  return (
    <View role="tablist" style={styles.column}>
      <View style={styles.line} />
      <Animated.View style={[styles.cursor, { transform: [{ translateY }] }]}>
        <View style={styles.dot} />
      </Animated.View>
      {periods.map(({ key, label }) => (
        <TouchableOpacity
          key={key}
          role="tab"
          aria-selected={key === active}
          onPress={() => onChange(key)}
          style={styles.period}
        >
          <Text style={[styles.label, key === active && styles.activeLabel]}>{label}</Text>
        </TouchableOpacity>
      ))}
    </View>
  )
}

const HEIGHT = 152
const CURSOR = 20

const styles = StyleSheet.create({
  column: { width: 56, height: HEIGHT },
  line: { position: 'absolute', top: 0, bottom: 0, left: 37, width: 1, backgroundColor: Colors.borderDark },
  cursor: {
    position: 'absolute',
    left: 37.5 - CURSOR / 2,
    width: CURSOR,
    height: CURSOR,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CURSOR / 2,
    backgroundColor: 'rgba(10, 117, 238, 0.16)',
  },
  dot: {
    width: 10,
    height: 10,
    borderWidth: 2,
    borderColor: Colors.white,
    borderRadius: 5,
    backgroundColor: Colors.primary,
  },
  // Reaches over the line, so that a tap beside the label counts, too.
  period: { flex: 1, justifyContent: 'center' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
  activeLabel: { fontWeight: '500', color: Colors.txtDark },
})
