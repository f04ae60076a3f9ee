import { useState } from 'react'
import { Image, View } from 'react-native'
import calendar from '@/assets/img/power-factor/calendar.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { MonthPicker, type MonthValue } from '@/components/form/MonthPicker'
import { touchRoom } from '@/theme'
import { monthOfYesterday } from '@/utils/dates'
import { isTooLong, type MonthRange } from './months'

interface Props {
  value: MonthRange
  onChange: (range: MonthRange) => void
}

/** Chooses up to twelve months. */
export function MonthRangePicker({ value, onChange }: Props) {
  const toast = useToast()
  const [refused, setRefused] = useState(false)
  const check = (selection?: MonthValue) => {
    const tooLong = isTooLong(selection)
    setRefused(tooLong)
    if (tooLong) toast('时间范围选择最多为 12 个月', SHORT)
  }
  return (
    <MonthPicker
      value={value}
      maxMonth={monthOfYesterday().format('YYYY-MM')}
      btnDisabled={refused}
      onMonthClick={check}
      onConfirm={(range) => onChange(range as MonthRange)}
    >
      <View style={touchRoom(10)}>
        <Image source={calendar} aria-label="选择月份" fadeDuration={0} />
      </View>
    </MonthPicker>
  )
}
