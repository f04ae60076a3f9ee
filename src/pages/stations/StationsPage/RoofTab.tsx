import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, toTheRight } from '@/theme'

interface Props<Key> {
  tabs: readonly { key: Key; label: string }[]
  activeKey: Key
  onChange: (key: Key) => void
}

/** Large words at the top of a page that switch between its parts. */
export function RoofTab<Key extends string>({ tabs, activeKey, onChange }: Props<Key>) {
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map(({ key, label }) => {
        const active = key === activeKey
        return (
          <Pressable key={key} role="tab" aria-selected={active} onPress={() => onChange(key)} style={styles.tab}>
            {active && <LinearGradient colors={['#0A75EE', '#0A75EE00']} {...toTheRight} style={styles.bar} />}
            <Text style={[styles.label, active && styles.active]}>{label}</Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 6 },
  tab: { paddingHorizontal: 10, paddingBottom: 12 },
  // Behind the foot of the first letters.
  bar: { position: 'absolute', left: 10, bottom: 13, width: 28, height: 7, borderRadius: 3.5 },
  label: { fontSize: 16, lineHeight: 28, color: Colors.txtLight },
  active: { fontSize: 20, fontWeight: 'bold', color: Colors.txtDark },
})
