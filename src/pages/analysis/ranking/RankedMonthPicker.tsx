import { MonthChoice } from '@/components/form/MonthChoice'
import { Colors } from '@/theme'
import { rankedMonths } from './months'

interface Props {
  value: Date
  onChange: (month: Date) => void
}

/** The month of a ranking, on its banner. */
export const RankedMonthPicker = (props: Props) => (
  <MonthChoice {...props} {...rankedMonths()} color={Colors.white} style={{ paddingHorizontal: 0 }} />
)
