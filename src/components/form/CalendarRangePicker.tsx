import { type ReactNode, useCallback, useMemo, useState } from 'react'
import { useFollowingState } from '@/hooks/useFollowingState'
import { CalendarSheet } from './calendar/CalendarSheet'
import { DayCalendar } from './calendar/DayCalendar'
import { type Day, type DaySelection, parseSelection, pressDay } from './calendar/days'

interface SharedProps {
  /** The trigger: a press on it shows or hides the calendar. */
  children: ReactNode
  /** The chosen day, or the first and the last of the chosen range. */
  rangeValue?: Day | DaySelection
  /** The earliest day to choose where there is no `minDate`. */
  calendarStartDate?: Day
  minDate?: Day
  maxDate?: Day
}

type Props = SharedProps &
  (
    | { singlePicker: true; onConfirm: (day: Day) => void }
    | { singlePicker?: false; onConfirm: (range: [first: Day, last: Day]) => void }
  )

/** Picks a day or a range of days. What was pressed stays when the sheet closes, until another value is given. */
export function CalendarRangePicker(props: Props) {
  const { children, singlePicker = false, rangeValue, calendarStartDate = '1970-01-01' } = props
  const { minDate = calendarStartDate, maxDate } = props
  const [visible, setVisible] = useState(false)

  // An owner that builds a new list at each render means the same range.
  const valueText = String(rangeValue ?? '')
  const given = useMemo(() => parseSelection(valueText), [valueText])
  const [selection, setSelection] = useFollowingState(given)
  const [first, last] = selection
  // A day that was chosen once can be chosen again, whatever the limits are by now.
  const earliest = given[0] && given[0] < minDate ? given[0] : minDate

  const press = useCallback(
    (day: Day) => setSelection((current) => pressDay(current, day, singlePicker)),
    [setSelection, singlePicker],
  )
  function confirm() {
    if (!first) return
    if (props.singlePicker) props.onConfirm(first)
    else if (last) props.onConfirm([first, last])
    else return
    setVisible(false)
  }

  return (
    <CalendarSheet
      trigger={children}
      visible={visible}
      onShow={setVisible}
      range={singlePicker ? undefined : [first ?? '', last ?? '']}
      confirmDisabled={!(singlePicker ? first : last)}
      onConfirm={confirm}
    >
      <DayCalendar selection={selection} min={earliest} max={maxDate} onPress={press} />
    </CalendarSheet>
  )
}
