import { useState } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props<Value> {
  options: readonly { label: string; value: Value }[]
  defaultValue?: Value
  onChange: (value: Value) => void
  style?: StyleProp<ViewStyle>
}

/** A choice among a few equal options side by side. */
export function Tabs<Value extends string>({ options, defaultValue, onChange, style }: Props<Value>) {
  const [chosen, setChosen] = useState(defaultValue)
  return (
    <View role="tablist" style={[styles.row, style]}>
      {options.map(({ label, value }) => {
        const active = value === chosen
        return (
          <TouchableOpacity
            key={value}
            role="tab"
            aria-selected={active}
            activeOpacity={0.7}
            onPress={() => {
              setChosen(value)
              onChange(value)
            }}
            style={[styles.option, active && styles.active]}
          >
            <Text style={[styles.label, active && styles.activeLabel]}>{label}</Text>
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 2, borderRadius: 8, backgroundColor: Colors.bgDark },
  option: { flex: 1, alignItems: 'center', paddingVertical: 5, borderRadius: 6 },
  active: { backgroundColor: Colors.white, boxShadow: '0 1px 3px rgba(33, 33, 33, 0.1)' },
  label: { fontSize: 13, lineHeight: 20, color: Colors.txtLight },
  activeLabel: { fontWeight: 'bold', color: Colors.txtDark },
})
