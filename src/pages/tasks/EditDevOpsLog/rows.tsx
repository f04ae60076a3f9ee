import dayjs from 'dayjs'
import type { ReactNode } from 'react'
import calendar from '@/assets/img/task/calendar.png'
import { CalendarRangePicker } from '@/components/form/CalendarRangePicker'
import { CountedTextArea } from '@/components/form/CountedTextArea'
import { LabeledFormItem } from '@/components/form/LabeledFormItem'
import { PickedField } from '../form/PickedField'

export const today = () => dayjs().format('YYYY-MM-DD')

interface RequiredRowProps {
  label: string
  value: unknown
  /** Until then nobody is told what he has not come to yet. */
  isChecked?: boolean
  message?: string
  wrapperCol?: { span: number }
  children: ReactNode
}

export const RequiredRow = ({ value, isChecked, message = '此项必填', ...row }: RequiredRowProps) => (
  <LabeledFormItem {...row} value={isChecked ? (value ?? null) : value} rules={[{ required: true, message }]} />
)

interface DayRowProps {
  label: string
  day: string
  minDate?: string
  onChange: (day: string) => void
}

export const DayRow = ({ label, day, minDate, onChange }: DayRowProps) => (
  <RequiredRow label={label} value={day}>
    <CalendarRangePicker singlePicker rangeValue={day} minDate={minDate} maxDate={today()} onConfirm={onChange}>
      <DateField value={day} />
    </CalendarRangePicker>
  </RequiredRow>
)

interface DaysRowProps {
  label: string
  days: readonly [first: string, last: string]
  onChange: (days: [first: string, last: string]) => void
}

export const DaysRow = ({ label, days, onChange }: DaysRowProps) => (
  <RequiredRow label={label} value={days[0]}>
    <CalendarRangePicker rangeValue={days} maxDate={today()} onConfirm={onChange}>
      <DateField value={days.join('~')} />
    </CalendarRangePicker>
  </RequiredRow>
)

const DateField = ({ value }: { value: string }) => (
  <PickedField label="日期" value={value} placeholder="请选择日期" icon={calendar} />
)

interface TextRowProps {
  label: string
  placeholder: string
  text?: string
  isChecked: boolean
  onChange: (text: string) => void
}

export const TextRow = ({ label, placeholder, text, isChecked, onChange }: TextRowProps) => (
  <RequiredRow label={label} wrapperCol={{ span: 24 }} value={text} isChecked={isChecked}>
    <CountedTextArea
      aria-label={label}
      placeholder={placeholder}
      maxLength={100}
      value={text}
      onChangeText={onChange}
    />
  </RequiredRow>
)
