import DateTimePicker from '@react-native-community/datetimepicker'
import type { DateDialogOptions } from './dateDialog'

interface DateSpinnerProps extends DateDialogOptions {
  onChange: (date: Date) => void
  locale?: string
  testID?: string
}

/** The wheel of iOS, for use inside a sheet. */
export function DateSpinner({ onChange, ...props }: DateSpinnerProps) {
  return (
    <DateTimePicker
      {...props}
      display="spinner"
      themeVariant="light"
      onValueChange={(_event, date) => onChange(date)}
    />
  )
}
