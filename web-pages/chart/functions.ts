import { rowsTooltip, type TooltipRow } from './rowsTooltip'
import { type DateLevel, isPresent, type Moment, writeTime } from './time'
import { tapVariable } from './variables'

/**
 * The functions that a chart option can name. The app sends a name and plain arguments; what is called here
 * with them answers the function that ECharts calls. Text from outside goes into markup only through `html`.
 */
export const functions = {
  rowsTooltip,

  /** The same for a single thing, which has no column: its rows are known beforehand. */
  itemTooltip: (label: string, rows: TooltipRow[]) => () =>
    rowsTooltip({ heading: '{label}' })([{ axisValue: label, data: { rows } }]),

  /** Colours the column that was tapped last; until a tap, the one of the present day, month or year. */
  tappedLabelColor: (tapped: string, others: string, present?: DateLevel) => (label: Moment, index: number) => {
    const { index: last } = tapVariable()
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

  /** The share that a gauge shows. */
  gaugeLabel:
    (decimals = 2) =>
    (share: number) =>
      `${(100 * share).toFixed(decimals)}%`,

  /** A slice of a ring, in whole percent. */
  sliceLabel:
    () =>
    ({ percent = 0 }: { percent?: number }) =>
      `${Math.round(percent)}%`,

  /** Holds a tooltip above the point of an axis from 0 to 100; `room` lies above and below the plot. */
  abovePercent:
    (room: number) =>
    ([x]: [number, number], [point]: { data?: number | string }[], ...[, , { viewSize }]: TooltipPlace) => [
      x - 40,
      ((viewSize[1] - room) * (100 - (Number(point?.data) || 0))) / 100 - 2,
    ],
}

/** Element, area and sizes of a tooltip, as ECharts tells them. */
type TooltipPlace = [unknown, unknown, { viewSize: [number, number] }]

export type PageFunctions = typeof functions
