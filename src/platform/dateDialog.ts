export interface DateDialogOptions {
  value: Date
  mode?: 'date' | 'time'
  minimumDate?: Date
  maximumDate?: Date
  testID?: string
}

type ShowDateDialog = (options: DateDialogOptions) => Promise<Date | undefined>

/** Only Android has a dialog of its own. */
export const showDateDialog: ShowDateDialog | undefined = undefined
