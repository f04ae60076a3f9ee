import { useState } from 'react'
import { Image } from 'react-native'
import calendar from '@/assets/img/project/calendar.png'
import { DatePicker } from '@/components/form/DatePicker'
import { PickerField } from '@/components/form/select/PickerField'

interface Props {
  label: string
  /** "YYYY-MM-DD" */
  value: string
  onChange: (date: string) => void
}

/** A day up to today. */
export function DatePickerInput({ label, value, onChange }: Props) {
  const [choosing, setChoosing] = useState(false)
  return (
    <>
      <PickerField
        aria-label={label}
        placeholder={`请输入${label}`}
        value={value}
        suffix={<Image source={calendar} fadeDuration={0} />}
        onPress={() => setChoosing(true)}
      />
      <DatePicker
        visible={choosing}
        mode="date"
        format="YYYY-MM-DD"
        value={value}
        onOK={(date) => {
          setChoosing(false)
          onChange(date)
        }}
        onCancel={() => setChoosing(false)}
      />
    </>
  )
}
