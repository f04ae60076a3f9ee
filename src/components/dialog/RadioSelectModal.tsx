import { useState } from 'react'
import { Image, Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import tick from '@/assets/img/pickers/option-ticked.png'
import { Empty } from '@/components/page/Empty'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { TitleModal } from './TitleModal'

interface RadioSelectOption<Value> {
  name: string
  /** The name, when it is left out or empty. */
  value?: Value
}

interface RadioSelectModalProps<Value> {
  visible: boolean
  title?: string
  options?: readonly RadioSelectOption<Value>[]
  value?: Value | null
  /** Gets null when the ticked entry is pressed again. */
  onChange?: (value: Value | null) => void
  onClose: () => void
  scrollStyle?: StyleProp<ViewStyle>
}

/** A sheet with entries of which one can be ticked; a press on an entry closes it. */
export function RadioSelectModal<Value = string>({
  visible,
  title,
  options = [],
  value = null,
  onChange,
  onClose,
  scrollStyle,
}: RadioSelectModalProps<Value>) {
  const [current, setCurrent] = useState(value)
  const [seenVisible, setSeenVisible] = useState(visible)
  // While the sheet is open, the tick stays where the user has put it.
  if (seenVisible !== visible) {
    setSeenVisible(visible)
    setCurrent(value)
  }
  const press = (pressed: Value) => {
    const next = pressed === current ? null : pressed
    setCurrent(next)
    onChange?.(next)
    onClose()
  }
  return (
    <TitleModal visible={visible} title={title} onClose={onClose}>
      <ScrollView style={[styles.list, scrollStyle]}>
        {options.map(({ name, value: given }, index) => {
          const own = (given || name) as Value
          // biome-ignore lint/suspicious/noArrayIndexKey: two entries may have one name
          return <Row key={index} name={name} ticked={own === current} onPress={() => press(own)} />
        })}
        {options.length ? null : <Empty />}
      </ScrollView>
    </TitleModal>
  )
}

interface RowProps {
  name: string
  ticked: boolean
  onPress: () => void
}

const Row = ({ name, ticked, onPress }: RowProps) => (
  <Pressable role="option" aria-selected={ticked} style={styles.row} onPress={onPress}>
    <Text style={[styles.name, ticked && styles.ticked]}>{name}</Text>
    {ticked ? <Image source={tick} fadeDuration={0} style={styles.tick} /> : <View style={styles.tick} />}
  </Pressable>
)

const styles = StyleSheet.create({
  list: { height: 200 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  name: { flex: 1, fontSize: 14, color: '#323233' },
  ticked: { color: Colors.blue },
  tick: { width: 18, height: 18 },
})
