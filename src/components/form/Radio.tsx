import { useEffect, useEffectEvent } from 'react'
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import checked from '@/assets/img/pickers/radio-checked.png'
import { Text } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors } from '@/theme/index'
import type { PickerOption } from './useOptionsList'

interface RadioProps<Value> {
  options: readonly PickerOption<Value>[]
  /** Shows this option; without one the group keeps the choice itself. */
  val?: Value
  /** Called after mounting, too, so that a form knows the choice from the start. */
  onChange?: (value: Value | undefined) => void
  /** Of the circles. */
  size?: number
  itemStyle?: StyleProp<ViewStyle>
  itemButtonStyle?: StyleProp<ViewStyle>
}

/** Options side by side, one of them chosen. */
export function Radio<Value>({ options, val, onChange, size = 16, itemStyle, itemButtonStyle }: RadioProps<Value>) {
  const [held, hold] = useFollowingState(val)
  const report = useEffectEvent((value: Value | undefined) => onChange?.(value))
  useEffect(() => {
    report(held)
  }, [held])
  const shown = val ?? held
  const circle = { width: size, height: size, borderRadius: size / 2 }
  return (
    <View role="radiogroup" style={styles.group}>
      {options.map(({ label, value }) => {
        const isChosen = value === shown
        return (
          <Pressable
            key={`${typeof value} ${value}`}
            role="radio"
            aria-checked={isChosen}
            style={[styles.option, itemButtonStyle]}
            // A key or a screen reader presses without a touch.
            onPress={() => hold(() => value)}
            onPressIn={() => hold(() => value)}
          >
            <View style={[styles.row, itemStyle]}>
              {isChosen ? (
                <Image source={checked} fadeDuration={0} style={circle} />
              ) : (
                <View style={[styles.circle, circle]} />
              )}
              <Text numberOfLines={2} style={[styles.label, { fontSize: size - 2 }]}>
                {label}
              </Text>
            </View>
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap' },
  option: { flexShrink: 1, height: 40, justifyContent: 'center' },
  // The owner's distance between the options comes on top of it.
  row: { marginRight: 8, flexDirection: 'row', alignItems: 'center' },
  circle: { borderWidth: 1, borderColor: Colors.txtDesc },
  label: { flexShrink: 1, marginLeft: 8, color: Colors.txtDark },
})
