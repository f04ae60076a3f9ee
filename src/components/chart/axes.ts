import { EMPTY_AXIS } from '@/utils/convert/axis'

export const axisText = { fontSize: 10, color: '#BBC1CA', fontWeight: '500' }

/** The reach of a value axis, as the axis rules of `utils/convert` and `utils/chartData` answer it. */
export interface AxisScale {
  max?: number
  interval?: number
}

/**
 * An axis that can be drawn: it has a length, and reaches down to negative figures in whole intervals. What stands as
 * null the chart finds by itself; left out, it would keep what an earlier option said.
 */
export function fitAxis({ max, interval }: AxisScale, lowest = 0) {
  const step = interval || null
  if (lowest >= 0) return max === 0 ? { min: 0, ...EMPTY_AXIS } : { min: 0, max: max ?? null, interval: step }
  return { min: max && step ? -Math.ceil(-lowest / step) * step : null, max: max ?? null, interval: step }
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
  splitLine: { lineStyle: { type: 'dashed', color: '#DEDEE2', width: 0.5 } },
  axisLabel: axisText,
})
