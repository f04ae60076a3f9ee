import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import type { DateDialogOptions } from './dateDialog'

export type { DateDialogOptions }

/** Resolves with the chosen date, or with nothing when the user closes the dialog. */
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
