import { widthRate } from '@/theme/scale'
import { EMPTY_AXIS } from '@/utils/convert/axis'

export const axisText = { fontSize: 10 * widthRate, color: '#BBC1CA', fontWeight: '500' }

/** Of columns: twelve months have room beside each other. */
export const yearText = { fontSize: 9 * widthRate }

/** The reach of a value axis, as the axis rules of `utils/convert` and `utils/chartData` answer it. */
export interface AxisScale {
  max?: number
  interval?: number
}

/** More lines than this stand too close. */
const MOST_INTERVALS = 7

/**
 * An axis that can be drawn: it has a length, and reaches down to negative figures in whole intervals. What stands as
 * null the chart finds by itself; left out, it would keep what an earlier option said.
 */
export function fitAxis({ max, interval }: AxisScale, lowest = 0) {
  if (lowest >= 0)
    return max === 0 ? { min: 0, ...EMPTY_AXIS } : { min: 0, max: max ?? null, interval: interval || null }
  if (!max || !interval) return { min: null, max: max ?? null, interval: null }
  let step = interval
  const above = () => Math.ceil(max / step)
  const below = () => Math.ceil(-lowest / step)
  // 2, 5, 10, 20 … times as long, it stays round.
  for (let growth = 0; above() + below() > MOST_INTERVALS; growth++) step *= growth % 3 === 1 ? 2.5 : 2
  // Drops the noise of binary fractions.
  const end = (steps: number) => Number((steps * step).toFixed(10))
  return { min: end(-below()), max: end(above()), interval: step }
}

/** Columns without a line or ticks, each with its label. */
export const columnAxis = (data: readonly unknown[], axisLabel: object = {}) => ({
  type: 'category',
  data,
  axisLine: { show: false },
  axisTick: { show: false },
  axisLabel: { ...axisText, interval: 0, ...axisLabel },
})

/** Figures at dashed lines, below the name of their unit. */
export const valueAxis = (unit: string | undefined, scale: ReturnType<typeof fitAxis>, side = 'left') => ({
  type: 'value',
  name: unit,
  ...scale,
  nameGap: 10,
  nameTextStyle: { ...axisText, padding: side === 'left' ? [0, 22, 0, 0] : [0, 0, 0, 22] },
  // Where one of two axes reaches below 0, their lines would miss each other.
  splitLine: { show: side === 'left', lineStyle: { type: 'dashed', color: '#DEDEE2', width: 0.5 } },
  axisLabel: axisText,
})

interface Margins {
  top: number | string
  left: number
  right: number
  bottom: number | string
}

/** Where a chart draws: no label of an axis stands in its margins. Units stand above the plot and aren't cut either. */
export const plotWithin = (margins: Margins) => ({ ...margins, outerBounds: { ...margins, top: 0 } })
