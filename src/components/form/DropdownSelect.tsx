import { useEffect, useState } from 'react'
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View, type ViewProps } from 'react-native'
import arrow from '@/assets/img/pickers/icon-drowdown.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { events } from '@/utils/events'

export interface DropdownOption<Value> {
  label: string
  value: Value
}

interface Props<Value> {
  options: readonly DropdownOption<Value>[]
  /** Read once; without it the first option is chosen. */
  defaultValue?: Value
  onChange: (value: Value, option: DropdownOption<Value>, options: readonly DropdownOption<Value>[]) => void
  width?: number
  /** Of the chosen label, as `fontSize`. */
  fontColor?: string
  fontSize?: number
  backgroundColor?: string
  icon?: ImageSourcePropType
}

/** The choices that are open now. */
const openChoices = new Set<object>()

/**
 * Around a page with such choices: a press anywhere closes them. It takes no touch else, or nothing in the page could be
 * scrolled.
 */
export const DropdownGround = (props: ViewProps) => (
  <View
    {...props}
    onStartShouldSetResponder={() => openChoices.size > 0}
    onResponderRelease={() => events.emit('CloseDropdownSelect')}
  />
)

/** A small choice that opens over what lies below it: place it above the other content, within a `DropdownGround`. */
export function DropdownSelect<Value extends string | number>({
  options,
  defaultValue,
  onChange,
  width = 100,
  fontColor = Colors.txtDark,
  fontSize = 12,
  backgroundColor = Colors.white,
  icon = arrow,
}: Props<Value>) {
  const [open, setOpen] = useState(false)
  const [chosen, setChosen] = useState(defaultValue || options[0]?.value)
  useEffect(() => events.on('CloseDropdownSelect', () => setOpen(false)), [])
  useEffect(() => {
    if (!open) return
    const choice = {}
    openChoices.add(choice)
    return () => void openChoices.delete(choice)
  }, [open])

  function choose(option: DropdownOption<Value>) {
    setChosen(option.value)
    onChange(option.value, option, options)
    setOpen(false)
  }

  return (
    <View style={[{ width }, open && styles.raised]}>
      <Pressable
        role="button"
        aria-expanded={open}
        style={[styles.control, { backgroundColor }]}
        onPress={() => setOpen(true)}
      >
        <Text numberOfLines={1} style={[styles.chosen, { fontSize, color: fontColor }]}>
          {options.find(({ value }) => value === chosen)?.label}
        </Text>
        <Image source={icon} style={styles.icon} />
      </Pressable>
      {open && (
        <View style={[styles.list, { width }]}>
          {options.map((option) => (
            <Pressable
              key={option.value}
              role="option"
              aria-selected={option.value === chosen}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => choose(option)}
            >
              <Text style={styles.label}>{option.label}</Text>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  raised: { zIndex: 1 },
  control: {
    height: 20,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingLeft: 14,
    borderRadius: 6,
  },
  chosen: { flexShrink: 1 },
  icon: { width: 7, height: 6, marginLeft: 7 },
  list: {
    position: 'absolute',
    top: 0,
    paddingBottom: 6,
    borderRadius: 6,
    backgroundColor: Colors.white,
    boxShadow: '0 0 10px rgba(0, 0, 0, 0.2)',
  },
  row: { paddingHorizontal: 14, paddingVertical: 10 },
  pressed: { opacity: 0.7 },
  label: { fontSize: 14, color: Colors.txtDark },
})
