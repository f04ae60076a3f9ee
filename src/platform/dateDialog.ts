import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'

export interface DateDialogOptions {
  value: Date
  mode?: 'date' | 'time'
  minimumDate?: Date
  maximumDate?: Date
}

/** Android's own dialog. Resolves with the chosen date, or with nothing when the user closes it. */
export function showDateDialog(options: DateDialogOptions): Promise<Date | undefined> {
  return new Promise((resolve, reject) => {
    DateTimePickerAndroid.open({
      ...options,
      is24Hour: true,
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(undefined),
      onError: reject,
    })
  })
}
