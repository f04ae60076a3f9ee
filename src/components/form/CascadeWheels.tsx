import { useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { type CascadeOption, type CascadeValue, nearestPath } from './date/cascade'
import { Wheel } from './date/Wheel'

interface Props {
  options: readonly CascadeOption[]
  /** From the top down. Read once: give the wheels another `key` for other options. */
  defaultValue?: CascadeValue
  /** What each wheel chooses, such as "省". */
  names: readonly string[]
  /** Gets the whole value with every row that comes to the middle. */
  onChange: (value: CascadeValue) => void
  rowStyle?: StyleProp<TextStyle>
}

/** Wheels side by side, each with what lies in the row chosen before it. */
export function CascadeWheels({ options, defaultValue = [], names, onChange, rowStyle }: Props) {
  const [value, setValue] = useState(defaultValue)
  const path = nearestPath(options, value)

  function turn(level: number, option: CascadeOption | undefined, resting: boolean) {
    if (!option) return
    const wanted = path.map((chosen, index) => (index === level ? option : chosen).value)
    const next = nearestPath(options, wanted).map((chosen) => chosen.value)
    // The other wheels wait for the rest: they would change with each row that passes.
    if (resting) setValue(next)
    onChange(next)
  }

  return (
    <View style={styles.wheels}>
      {path.map((chosen, level) => {
        const column = path[level - 1]?.children ?? options
        return (
          <Wheel
            // biome-ignore lint/suspicious/noArrayIndexKey: a wheel is its level
            key={level}
            label={names[level] ?? ''}
            rows={column.map(({ label }) => label)}
            index={column.indexOf(chosen)}
            onTurn={(row, resting) => turn(level, column[row], resting)}
            rowStyle={rowStyle}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  // Where there is too little room, rows at both ends are cut off, and the chosen ones stay in the middle.
  wheels: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, paddingHorizontal: 16, overflow: 'hidden' },
})
