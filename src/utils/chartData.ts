import dayjs from 'dayjs'
import { axisOf, boundOf, EMPTY_AXIS, magnitudeOf } from './convert/axis'
import { getMoment } from './dates'
import { keyBy } from './keyBy'
import { isNumber, MISSING, s2n, withDecimals } from './number'

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

const lengths = { m: MINUTE, mm: MINUTE, min: MINUTE, h: HOUR, hh: HOUR, hour: HOUR, d: DAY, dd: DAY, day: DAY }

interface FieldNames {
  timeList: string
  time: string
  value: string
}

type Point = Readonly<Record<string, unknown>>

/** A figure stands alone or in a record that also names its unit. */
const figureOf = (value: unknown) => (value && typeof value === 'object' && 'value' in value ? value.value : value)

const timeOf = (time: unknown) => dayjs(time as dayjs.ConfigType).valueOf()

/** Lays time-stamped points on an even grid of times. */
export class ChartData {
  readonly format: FieldNames
  /** Of a bucket, in milliseconds. */
  readonly interval: number
  /** The grid's times, and beside them a list of values for each series. */
  readonly data: Record<string, number[]> = {}

  private readonly times: number[] = []

  constructor(
    count = 60,
    begin = '',
    end = '',
    unit: keyof typeof lengths = 'min',
    format: Partial<FieldNames> = {},
    readonly useLastPackage = true,
    readonly isAsOfCurrentTime = false,
  ) {
    this.format = { timeList: 'timeList', time: 'time', value: 'value', ...format }
    this.interval = count * lengths[unit]

    const today = dayjs().format('YYYY-MM-DD')
    const floor = (time: string) => Math.floor(timeOf(time) / lengths[unit]) * lengths[unit]
    const last = floor(end || `${today} 23:59:59`)
    for (let time = floor(begin || `${today} 00:00:00`); time <= last; time += this.interval) this.times.push(time)
    this.data[this.format.timeList] = this.times
  }

  /** A point belongs to the first bucket at or after it; a bucket without one is filled up. */
  addData(series: Record<string, readonly Point[]>) {
    for (const [name, points] of Object.entries(series)) this.data[name] = this.fill(points)
  }

  private bucketOf(time: number) {
    return Math.ceil(time / this.interval)
  }

  private fill(points: readonly Point[]): number[] {
    const { time, value } = this.format
    const known = new Map(points.map((point) => [this.bucketOf(timeOf(point[time])), s2n(figureOf(point[value]))]))
    const cutOff = timeOf(points.at(-1)?.date ?? Date.now())
    let previous = 0
    return this.times.map((bucket) => {
      const repeats = this.isAsOfCurrentTime ? bucket <= cutOff : this.useLastPackage
      previous = known.get(this.bucketOf(bucket)) ?? (repeats ? previous : 0)
      return previous
    })
  }
}

/** Twice the leading digits of the largest figure, and how often that figure can be divided by 10. */
export function getRoundingMax(values: number | readonly number[]) {
  const top = [values].flat().reduce((largest, value) => Math.max(largest, Math.abs(value)), 0)
  return boundOf(top, tensIn(top))
}

const tensIn = (value: number) => magnitudeOf(value, (rest) => rest >= 10)

/** Rounded up to one digit and zeros. */
function roundUp(value: number) {
  const ten = 10 ** tensIn(value)
  return Math.ceil(value / ten) * ten
}

interface MetricValue {
  value?: number | string | null
}

export interface CurvePoint {
  dateTime: string
  value?: number | string | null | MetricValue
}

export interface ChartSeries {
  name: string
  id?: string
  type?: string
  data: readonly CurvePoint[]
}

/** Brings curves to the same times, in order. Where a curve has no point of its own, it gets one without a value. */
export function alignTimes(curves: readonly (readonly CurvePoint[])[]): CurvePoint[][] {
  const times = [...new Set(curves.flatMap((curve) => curve.map(({ dateTime }) => dateTime)))].sort()
  return curves.map((curve) => {
    const points = keyBy(curve, 'dateTime')
    return times.map((dateTime) => points[dateTime] ?? { dateTime })
  })
}

/**
 * Pairs curves by the days, months or years of their points, in the order in which they came. A curve that tells of none
 * stays empty.
 */
export function alignPeriods(curves: readonly (readonly CurvePoint[])[], period: 'day' | 'month' | 'year') {
  const startOf = (dateTime: string) => getMoment(dayjs(dateTime || null).startOf(period), 'YYYY-MM-DD')
  const dated = curves.map((curve) =>
    curve
      .map((point) => ({ ...point, dateTime: startOf(point.dateTime) }))
      .filter(({ dateTime }) => dateTime !== MISSING),
  )
  const isNewestFirst = dated.some((points) => (points[0]?.dateTime ?? '') > (points.at(-1)?.dateTime ?? ''))
  return alignTimes(dated).map((points, place) => {
    if (!dated[place]?.length) return []
    return isNewestFirst ? points.reverse() : points
  })
}

/** The larger units of a base unit, the largest first: from a figure with so many tens on. */
function largerUnits(unit: string) {
  switch (unit) {
    case 'kWh':
    case 'm³':
      return [{ tens: 4, divisor: 1e4, name: `万${unit}` }]
    case 'CNY':
    case '元':
      return [
        { tens: 8, divisor: 1e8, name: `亿${unit}` },
        { tens: 4, divisor: 1e4, name: `万${unit}` },
      ]
    case 'w':
      return [
        { tens: 9, divisor: 1e9, name: 'GW' },
        { tens: 6, divisor: 1e6, name: 'MW' },
        { tens: 0, divisor: 1e3, name: 'kW' },
      ]
    default:
      return []
  }
}

/** One unit and one axis for all the series of a chart, and their figures in that unit. */
export function getChartDataConvert<Series extends ChartSeries>(series: readonly Series[], unit: string) {
  const figures = series.flatMap(({ data }) => data.map(({ value }) => figureOf(value)))
  if (!figures.length) return { noValue: true, ...EMPTY_AXIS, unit, legendData: [], seriesDatas: [], xAxisData: [] }

  const [bound, tens] = getRoundingMax(figures.map((figure) => (isNumber(figure) ? Number(figure) : 0)))
  const larger = largerUnits(unit).find((step) => tens >= step.tens)
  const { divisor, name } = larger ?? { divisor: 1, name: unit }
  const interval = larger ? (100 * roundUp(bound)) / divisor : bound * 10 ** (Math.min(tens, 3) - 1)
  const shown = (point: CurvePoint) => ({
    ...point,
    value: withDecimals(Number(figureOf(point.value)) / divisor),
    unit: name,
  })
  return {
    noValue: interval === 0,
    ...(interval ? axisOf(interval) : EMPTY_AXIS),
    unit: name,
    legendData: series.map(({ name, id, type }) => ({ name, id, type })),
    seriesDatas: series.map((one) => ({ ...one, data: one.data.map(shown) })),
    xAxisData: series.find(({ data }) => data.length)?.data.map(({ dateTime }) => dateTime) ?? [],
  }
}

interface Direction {
  x?: number
  y?: number
  x2?: number
  y2?: number
}

/** Colours, evenly spread from left to right or in the direction given last. */
function gradient(...settings: (string | Direction)[]) {
  const colors = settings.filter((setting) => typeof setting === 'string')
  const direction = settings.find((setting) => typeof setting !== 'string') ?? { x: 0, y: 0, x2: 1, y2: 0 }
  const last = Math.max(1, colors.length - 1)
  return { type: 'linear', ...direction, colorStops: colors.map((color, index) => ({ offset: index / last, color })) }
}

export const chartDataUtils = { gradient }
