import dayjs from 'dayjs'
import { useState } from 'react'
import { Image, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import arrow from '@/assets/img/pickers/icon-drowdown.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { CustomDatePicker } from './CustomDatePicker'

interface Props {
  value: Date
  onChange: (month: Date) => void
  /** Of the month as it stands on the screen. */
  format?: string
  minDate?: Date
  maxDate?: Date
  /** Of the month and its arrow. */
  color?: string
  style?: StyleProp<ViewStyle>
}

/** The month that is shown; without a `maxDate` up to the present one. */
export function MonthChoice({ value, onChange, format = 'YYYY/MM', minDate, maxDate, color, style }: Props) {
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  const month = dayjs(value).format(format)
  return (
    <CustomDatePicker
      visible={open}
      mode="month"
      format="YYYY/MM"
      value={value}
      minDate={minDate}
      maxDate={maxDate ?? new Date()}
      onChange={onChange}
      onOk={close}
      onDismiss={close}
    >
      <Pressable
        role="button"
        aria-label={`月份 ${month}`}
        onPress={() => setOpen(!open)}
        style={[styles.choice, style]}
      >
        <Text style={[styles.month, color ? { color } : undefined]}>{month}</Text>
        <Image source={arrow} tintColor={color} fadeDuration={0} style={[styles.arrow, open && styles.turned]} />
      </Pressable>
    </CustomDatePicker>
  )
}

const styles = StyleSheet.create({
  choice: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 16 },
  month: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  arrow: { width: 7, height: 6, marginLeft: 4 },
  turned: { transform: [{ rotate: '180deg' }] },
})
