import dayjs from 'dayjs'
import { useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import calendar from '@/assets/img/task/calendar.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { CustomDatePicker } from '@/components/form/CustomDatePicker'
import { PickerField } from '@/components/form/select/PickerField'

interface Props {
  /** "YYYY-MM", as the picked one. */
  value?: string
  onChange: (month: string) => void
  minDate: Date
  maxDate: Date
  /** Why no month can be picked now. */
  disabledText?: string
}

/** A field that shows a month; a press opens wheels to pick another. */
export function MonthPickerField({ value, onChange, minDate, maxDate, disabledText }: Props) {
  const toast = useToast()
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <PickerField
        aria-label="选择月份"
        placeholder="请选择"
        value={value}
        suffix={<Image source={calendar} fadeDuration={0} style={styles.icon} />}
        inputContentStyle={styles.field}
        onPress={() => (disabledText ? toast(disabledText, SHORT) : setOpen(true))}
      />
      <CustomDatePicker
        visible={open}
        mode="month"
        format="YYYY-MM"
        value={value ? dayjs(value).toDate() : undefined}
        minDate={minDate}
        maxDate={maxDate}
        onChange={(date) => onChange(dayjs(date).format('YYYY-MM'))}
        onOk={close}
        onDismiss={close}
      />
    </>
  )
}

const styles = StyleSheet.create({ field: { paddingLeft: 0 }, icon: { width: 16, height: 16 } })
