import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { system } from '@/platform/system'
import { Colors, Dimension } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'
import { DateSheet, type DateSheetStyles } from './date/DateSheet'
import type { DateMode } from './date/dateColumns'

interface CustomDatePickerProps {
  visible?: boolean
  value?: Date
  /** Where the wheels stand without a value. */
  defaultDate?: Date | null
  mode?: DateMode
  /** Shows the date of the wheels above them. */
  format?: string
  minDate?: Date
  maxDate?: Date
  onChange?: (date: Date) => void
  onOk?: (date: Date) => void
  onDismiss?: () => void
  styles?: DateSheetStyles
  itemStyle?: StyleProp<TextStyle>
  /** The owner's trigger. */
  children?: ReactNode
}

/** Chooses a date, a month or a year on wheels. The owner shows it, and hides it in `onOk` and `onDismiss`. */
export function CustomDatePicker({
  visible = false,
  value,
  defaultDate,
  minDate = new Date(2000, 0, 1),
  maxDate = new Date(2050, 11, 31, 23, 59),
  onChange,
  onOk,
  children,
  ...sheet
}: CustomDatePickerProps) {
  const { iosRow } = useWorkspace().look.dateWheels
  const choose = (date: Date) => {
    onChange?.(date)
    onOk?.(date)
  }
  return (
    <>
      {children}
      <DateSheet
        styles={look}
        itemStyle={system() === 'android' ? androidItem : { color: Colors.txtDark, ...iosRow }}
        {...sheet}
        maskClosable
        visible={visible}
        value={value ?? defaultDate ?? new Date()}
        limits={{ min: minDate, max: maxDate }}
        onOk={choose}
      />
    </>
  )
}

const itemHeight = Dimension.fontMedium * 2
const androidItem = { height: itemHeight, lineHeight: itemHeight, color: Colors.txtLight, fontSize: 16 }

const look: DateSheetStyles = {
  confirm: { fontSize: 14, color: Colors.blue },
  dismiss: { fontSize: 14, color: Colors.txtDesc },
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
}
