import { unitConvert } from '@/utils/convert'
import { valueNumberConvert } from '@/utils/convert/values'
import type { CurveSeriesSpec } from './curves'

export interface ChartSeries extends CurveSeriesSpec {
  /** One value for each column. */
  data?: readonly (number | null | undefined)[]
}

interface ScaledPoint {
  value: number
  unit: string
}

export interface ScaledSeries extends Omit<ChartSeries, 'data'> {
  data: ScaledPoint[]
}

const valuesOf = ({ data = [] }: ChartSeries) => data.map((value) => value ?? 0)

/** Counts the series that share an axis in one unit: the one that suits the largest of their figures. */
export function scaleGroup(group: readonly ChartSeries[]) {
  const [first] = group
  if (!first) return { max: 0, unit: undefined, series: [] }
  const largest = Math.max(0, ...group.flatMap(valuesOf).map(Math.abs))
  const { unit } = unitConvert(largest, first.convertUnit, first.convertOptions)
  const level = first.convertOptions.converts.findIndex((step) => step.unit === unit)

  const scale = (series: ChartSeries): ScaledSeries => {
    const { convertUnit, convertOptions } = series
    const converts = convertOptions.converts.map((step, index) => ({ ...step, force: index <= level }))
    const data = valuesOf(series).map((point) => {
      const { value, unit } = unitConvert(point, convertUnit, { ...convertOptions, converts })
      return { value: valueNumberConvert(value), unit }
    })
    return { ...series, data }
  }
  const scaled = group.map(scale)
  return { max: Math.max(0, ...scaled.flatMap(({ data }) => data.map(({ value }) => value))), unit, series: scaled }
}

/** The height of the highest stack; undefined where no bars are stacked. */
export function stackMax(series: readonly ScaledSeries[]): number | undefined {
  const heights = new Map<string, number>()
  for (const { stack, data } of series) {
    if (stack) heights.set(stack, (heights.get(stack) ?? 0) + Math.max(0, ...data.map(({ value }) => value)))
  }
  return heights.size ? Number(Math.max(...heights.values()).toFixed(2)) : undefined
}

/** Rounds the end of an axis up to one digit and zeros: 37 to 40, 1234 to 2000. */
export function roundAxisMax(max = 0): number {
  if (max <= 0) return 0
  const ten = 10 ** (String(Math.trunc(max)).length - 1)
  return Math.ceil(max / ten) * ten
}

/** Divides an axis that ends in one digit and zeros into a few equal steps with round labels. */
export function axisInterval(max: number): number | undefined {
  const digit = Number(String(max).replace(/0+$/, ''))
  const tenths = digit < 3 ? 10 * digit : digit
  const steps = [3, 4, 5, 7].find((count) => tenths % count === 0)
  return max && steps ? max / steps : undefined
}
