import { rowsTooltip, type TooltipRow } from './rowsTooltip'
import { type DateLevel, isPresent, type Moment, writeTime } from './time'

/** What a chart remembers of its last tap. */
export interface Tap {
  /** The tapped place on the x axis. */
  index?: number
}

/**
 * The functions that a chart option can name. The app sends a name and plain arguments; what is called here
 * with them answers the function that ECharts calls. Text from outside goes into markup only through `html`.
 */
export const functionsAfter = (tap: Tap) => ({
  rowsTooltip,

  /** The same for a single thing, which has no column: its rows are known beforehand. */
  itemTooltip: (label: string, rows: TooltipRow[]) => () =>
    rowsTooltip({ heading: '{label}' })([{ axisValue: label, data: { rows } }]),

  /** Colours the column that was tapped last; until a tap, the one of the present day, month or year. */
  tappedLabelColor: (tapped: string, others: string, present?: DateLevel) => (label: Moment, index: number) => {
    const { index: last } = tap
    const marked = last === undefined ? present !== undefined && isPresent(label, present) : last === index
    return marked ? tapped : others
  },

  /** Writes every label, or every second, third …, as a time: "MM/DD", "M月", "HH:mm"; a new day may be told otherwise. */
  timeLabel:
    (pattern: string, every = 1, midnight = pattern) =>
    (moment: Moment, index: number) =>
      index % every === 0 ? writeTime(moment, writeTime(moment, 'HH:mm') === '00:00' ? midnight : pattern) : '',

  /** Percent at the multiples of a step alone, such as 25. */
  percentLabel: (step: number) => (value: number) => (value % step === 0 ? `${value}%` : ''),

  /** A slice of a ring, in whole percent. */
  sliceLabel:
    () =>
    ({ percent = 0 }: { percent?: number }) =>
      `${Math.round(percent)}%`,
})

export type PageFunctions = ReturnType<typeof functionsAfter>
