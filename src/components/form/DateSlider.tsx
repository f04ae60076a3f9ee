import { useEffect, useState } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { useClientLayout } from '@/hooks/useClientLayout'
import { isBrowser } from '@/platform/system'
import { Colors, Dimension } from '@/theme/index'

export type DateType = 'date' | 'month' | 'year'

const segments: readonly { type: DateType; label: string }[] = [
  { type: 'date', label: '日' },
  { type: 'month', label: '月' },
  { type: 'year', label: '年' },
]

/** Between the pill and the left edge of its segment. */
const INSET = 3

interface Props {
  /** Chosen at first, and again whenever it changes. */
  defaultDateType?: DateType
  /** Called with each tapped type, the chosen one included. */
  onChange: (type: DateType) => void
}

/** Switches a chart or a table between day, month and year. */
export function DateSlider({ defaultDateType = 'date', onChange }: Props) {
  const [{ width }, measure] = useClientLayout()
  const [chosen, setChosen] = useState(0)
  const [offset] = useState(() => new Animated.Value(0))

  useEffect(() => {
    const toValue = (chosen * width) / segments.length + INSET
    Animated.timing(offset, { toValue, duration: 200, useNativeDriver: !isBrowser }).start()
  }, [chosen, width, offset])

  // biome-ignore lint/correctness/useExhaustiveDependencies: another width brings the default back, too.
  useEffect(() => {
    const timer = setTimeout(() => setChosen(segments.findIndex(({ type }) => type === defaultDateType)), 100)
    return () => clearTimeout(timer)
  }, [defaultDateType, width])

  return (
    <View role="radiogroup" onLayout={measure} style={styles.track}>
      <Animated.View style={[styles.pill, { transform: [{ translateX: offset }] }]} />
      {segments.map(({ type, label }, index) => (
        <Pressable
          key={type}
          role="radio"
          aria-checked={index === chosen}
          style={styles.segment}
          onPress={() => {
            setChosen(index)
            onChange(type)
          }}
        >
          <Text style={[styles.label, index === chosen && styles.chosen]}>{label}</Text>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', height: 25, borderRadius: 14, overflow: 'hidden', backgroundColor: '#F5F5F5' },
  pill: {
    position: 'absolute',
    top: '7.5%',
    width: '32%',
    height: '85%',
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 12, color: Colors.txtLight, textAlign: 'center' },
  chosen: { fontWeight: Dimension.fontWeightMedium, color: Colors.txtDark },
})
