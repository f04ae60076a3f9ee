import { type ReactNode, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import { FlatList } from 'react-native'
import { CalendarSheet } from './calendar/CalendarSheet'
import { isComplete, type Month, type MonthValue, opening, pressMonth, YEARS, yearIndex } from './month-picker/months'
import { ROW_HEIGHT, YearRow } from './month-picker/YearRow'

export type { MonthValue }

interface MonthPickerProps {
  /** The trigger: a press on it shows or hides the calendar. */
  children: ReactNode
  /** A month as YYYY-MM, or the first and the last month of a range; taken over at each opening. */
  value?: MonthValue
  /** Picks one month and not a range. */
  singleMonth?: boolean
  /** A month or a day. */
  minMonth?: string
  maxMonth?: string
  btnDisabled?: boolean
  /** Gets a complete selection only. */
  onConfirm?: (value: MonthValue) => void
  /** Called after every change of the selection, and once when the picker appears. */
  onMonthClick?: (selection?: MonthValue) => void
}

/** Picks a month or a range of months in a calendar of fifty years. */
export function MonthPicker({ children, value, singleMonth = false, minMonth, maxMonth, ...props }: MonthPickerProps) {
  const { btnDisabled, onConfirm, onMonthClick } = props
  const [visible, setVisible] = useState(false)
  const [selection, setSelection] = useState<MonthValue>()
  const calendar = useRef<FlatList<number>>(null)

  const report = useEffectEvent((current?: MonthValue) => onMonthClick?.(current))
  useEffect(() => {
    report(selection)
  }, [selection])

  const open = useEffectEvent(() => {
    setSelection(opening(value, singleMonth))
    // By then the sheet has risen and the list stands.
    return setTimeout(() => calendar.current?.scrollToIndex({ index: yearIndex(value, minMonth) }), 100)
  })
  // An owner that builds a new list at each render means the same range.
  const valueText = String(value)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new value or mode counts as a new opening
  useEffect(() => {
    if (!visible) return
    const scrolling = open()
    return () => clearTimeout(scrolling)
  }, [visible, valueText, singleMonth])

  const press = useCallback(
    (month: Month) => setSelection((current) => pressMonth(current, month, singleMonth)),
    [singleMonth],
  )
  const confirm = () => {
    if (!isComplete(selection)) return
    onConfirm?.(selection)
    setVisible(false)
  }
  const [first, last] = Array.isArray(selection) ? selection : []

  return (
    <CalendarSheet
      trigger={children}
      visible={visible}
      onShow={setVisible}
      range={singleMonth ? undefined : [first || '--', last || '--']}
      confirmDisabled={btnDisabled}
      onConfirm={confirm}
    >
      <FlatList
        ref={calendar}
        data={YEARS}
        extraData={selection}
        keyExtractor={String}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        renderItem={({ item }) => (
          <YearRow year={item} selection={selection} min={minMonth} max={maxMonth} onPress={press} />
        )}
      />
    </CalendarSheet>
  )
}
