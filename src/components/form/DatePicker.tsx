import dayjs from 'dayjs'
import { useEffect } from 'react'
import { useEvent } from '@/hooks/useEvent'
import { type DateDialogOptions, showDateDialog } from '@/platform/dateDialog'
import { DateSheet, type DateSheetStyles } from './date/DateSheet'

interface DatePickerProps {
  visible: boolean
  /** Any text that names a date. */
  value?: string
  mode?: DateDialogOptions['mode']
  /** Of the chosen date; with the time and its offset when left out. */
  format?: string
  /** Now, unless told otherwise. */
  maximumDate?: string | Date
  /** The beginning of 1900, unless told otherwise. */
  minimumDate?: string | Date
  testID?: string
  onOK?: (date: string) => void
  onCancel?: () => void
}

/** Chooses a date in the system's dialog, or on wheels where the system has none. Its owner hides it in both callbacks. */
export function DatePicker({ visible, value, mode, format, testID = 'dateTimePicker', ...props }: DatePickerProps) {
  const { maximumDate, minimumDate = new Date(1900, 0, 1), onOK, onCancel } = props
  const now = dayjs()
  const given = dayjs(value || now)
  const date = (given.isValid() ? given : now).toDate()
  const limits = { min: dayjs(minimumDate).toDate(), max: dayjs(maximumDate ?? now).toDate() }
  const confirm = (chosen: Date) => onOK?.(dayjs(chosen).format(format))

  const ask = useEvent(async (show: NonNullable<typeof showDateDialog>) => {
    const options = { value: date, mode, minimumDate: limits.min, maximumDate: limits.max, testID }
    const chosen = await show(options)
    if (chosen) confirm(chosen)
    else onCancel?.()
  })
  useEffect(() => {
    if (visible && showDateDialog) ask(showDateDialog).catch(console.error)
  }, [visible, ask])

  if (showDateDialog) return null
  return (
    <DateSheet
      visible={visible}
      title="选择年月日"
      value={date}
      mode={mode}
      limits={limits}
      testID={testID}
      styles={look}
      onOk={(chosen, changed) => (changed ? confirm(chosen) : onOK?.(value || dayjs(chosen).format('YYYY-MM-DD')))}
      onDismiss={onCancel}
    />
  )
}

const look: DateSheetStyles = { sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20 } }
