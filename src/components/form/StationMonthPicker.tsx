import dayjs from 'dayjs'
import { useFollowingState } from '@/hooks/useFollowingState'
import { MonthChoice } from './MonthChoice'

const FORMAT = 'YYYY/MM'

interface Props {
  /** A date, or its ISO text; last month without it. */
  value?: Date | string
  /** Gets the month as "2024/03", too. */
  onChange: (label: string, month: Date) => void
}

/** The month that a station's figures are shown for: a whole one, so last month at the latest. */
export function StationMonthPicker({ value, onChange }: Props) {
  const lastMonth = dayjs().subtract(1, 'month')
  // As text, because an owner may build a new date at each render.
  const [month, setMonth] = useFollowingState(dayjs(value ?? lastMonth).format(FORMAT))

  function choose(date: Date) {
    const label = dayjs(date).format(FORMAT)
    setMonth(label)
    onChange(label, date)
  }

  return (
    <MonthChoice
      value={dayjs(month).toDate()}
      maxDate={lastMonth.toDate()}
      onChange={choose}
      style={{ alignSelf: 'auto', height: 40, paddingHorizontal: 0 }}
    />
  )
}
