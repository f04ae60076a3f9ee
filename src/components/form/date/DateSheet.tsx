import dayjs from 'dayjs'
import { useRef, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Sheet } from '@/components/dialog/modal/Sheet'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { type DateLimits, type DateMode, dateColumns, within } from './dateColumns'
import { Wheel } from './Wheel'

export interface DateSheetStyles {
  sheet?: StyleProp<ViewStyle>
  dismiss?: StyleProp<TextStyle>
  confirm?: StyleProp<TextStyle>
}

interface WheelsProps {
  value: Date
  mode?: DateMode
  limits: DateLimits
  /** Gets the date of the wheels, and whether it is another than `value`. */
  onOk: (date: Date, changed: boolean) => void
  onDismiss?: () => void
  title?: string
  /** Shows the date of the wheels in place of the title. */
  format?: string
  styles?: DateSheetStyles
  itemStyle?: StyleProp<TextStyle>
  testID?: string
}

interface Props extends WheelsProps {
  visible: boolean
  maskClosable?: boolean
}

/** A sheet of wheels. Nothing is chosen before "确定". */
export function DateSheet({ visible, maskClosable, title = '选择日期', ...props }: Props) {
  const { onDismiss = () => {}, styles: look } = props
  return (
    <Sheet visible={visible} onClose={onDismiss} maskClosable={maskClosable} style={look?.sheet} label={title}>
      <Wheels {...props} title={title} />
    </Sheet>
  )
}

/** Stands in the sheet only while it is open, so each opening begins at the owner's date. */
function Wheels({
  value,
  mode = 'date',
  limits,
  onOk,
  onDismiss,
  title,
  format,
  styles: look,
  ...wheels
}: WheelsProps) {
  const [first] = useState(value)
  const [date, setDate] = useState(() => within(first, limits))
  // The user may confirm while a wheel still turns.
  const passing = useRef<Date>(undefined)

  function turn(next: Date, resting: boolean) {
    passing.current = resting ? undefined : next
    if (resting) setDate(next)
  }
  function confirm() {
    const chosen = passing.current ?? date
    onOk(chosen, chosen.getTime() !== first.getTime())
  }

  return (
    <>
      <View style={styles.bar}>
        <Pressable role="button" style={styles.action} onPress={onDismiss}>
          <Text style={[styles.dismiss, look?.dismiss]}>取消</Text>
        </Pressable>
        <Text role="heading" style={styles.title}>
          {format ? dayjs(date).format(format) : title}
        </Text>
        <Pressable role="button" style={styles.action} onPress={confirm}>
          <Text style={[styles.confirm, look?.confirm]}>确定</Text>
        </Pressable>
      </View>
      <View testID={wheels.testID} style={styles.wheels}>
        {dateColumns(date, mode, limits).map(({ unit, name, rows, index, turnedTo }) => (
          <Wheel
            key={unit}
            label={name}
            rows={rows}
            index={index}
            onTurn={(row, resting) => turn(turnedTo(row), resting)}
            rowStyle={wheels.itemStyle}
          />
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  bar: { height: 48, flexDirection: 'row', alignItems: 'center' },
  action: { width: 60, height: 48, justifyContent: 'center', alignItems: 'center' },
  dismiss: { fontSize: 16, color: Colors.txtDesc },
  confirm: { fontSize: 16, color: Colors.blue },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: Colors.txtDark, textAlign: 'center' },
  wheels: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 12 },
})
