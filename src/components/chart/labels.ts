import type { DateLevel } from '../../../web-pages/chart/time'
import { pageFunction } from './pageFunction'

export type { DateLevel }

const dated = (level: DateLevel) => pageFunction('tappedLabelColor', '#824CAA', '#BBC1CA', level)

/** Labels of columns that are dates, by what a column stands for. */
export const axisLabelFormatterEnum = {
  day: pageFunction('timeLabel', 'MM/DD'),
  month: pageFunction('timeLabel', 'M月'),
  year: pageFunction('timeLabel', 'YYYY年'),
} as const

/** Marks the tapped column, and today, this month or this year until a tap. */
export const axisLabelColorEnum = { day: dated('day'), month: dated('month'), year: dated('year') } as const

/** Marks the tapped column. */
export const tappedLabelColor = pageFunction('tappedLabelColor', '#824CAA', '#BBC1CA')

/** Columns of which the app itself marks one, such as a month that may stand elsewhere once its figures come anew. */
export const markedColumns = (labels: readonly string[], selected?: number) =>
  labels.map((value, index) => (index === selected ? { value, textStyle: { color: '#824CAA' } } : value))
