import type { ChartPoint } from '@/components/chart/barsAndLines'
import type { ColorPair } from '@/components/chart/colors'
import type { MetricCurve } from '@/services/endpoints/profit.records'
import { type CurvePoint, getChartDataConvert } from '@/utils/chartData'
import { entriesOf } from '@/utils/entriesOf'
import { keyBy } from '@/utils/keyBy'
import { MISSING, s2n } from '@/utils/number'

interface BarLook {
  name: string
  colors: ColorPair
  width: number
  /** It stands on another bar, as a part of the whole. */
  stack?: string
}

/** A month of energy as bars, and a share of it as a line. */
export interface DailyFigures {
  days: readonly string[]
  scale: { unit: string; max: number; interval: number }
  bars: readonly (BarLook & { data: readonly ChartPoint[] })[]
  /** Percent */
  rate: { name: string; data: readonly string[] }
}

type Curves = readonly MetricCurve[]

const looks = {
  grid: { name: '市电用电量', colors: ['rgba(35, 184, 169, 1)', 'rgba(35, 184, 169, 0.20)'], width: 7, stack: 'use' },
  sun: {
    name: '光伏消纳电量',
    colors: ['rgba(59, 101, 238, 0.81)', 'rgba(59, 101, 238, 0.30)'],
    width: 7,
    stack: 'use',
  },
  use: { name: '日用电量', colors: ['rgba(200, 71, 115, 1)', 'rgba(77, 81, 213, 0.18)'], width: 6 },
  generation: { name: '日发电量', colors: ['rgba(200, 71, 115, 1)', 'rgba(77, 81, 213, 0.18)'], width: 6 },
} as const satisfies Record<string, BarLook>

/** What a park used, from where it came, and how much of the use at peak prices came from the grid. */
export function getDailyUse(curves: Curves): DailyFigures {
  const on = readerOf(curves, 'ep')
  const bars = [
    { ...looks.grid, data: on('ep') },
    { ...looks.sun, data: on('selfUseE') },
    { ...looks.use, data: on('epTotal') },
  ]
  const peakTotals = on('epTotalPeak')
  const shares = on('epPeak').map(({ value }, day) => percent(value, peakTotals[day]?.value))
  return { ...scaleBars(bars), rate: { name: '市电峰段占比', data: shares } }
}

/** What the sun gave, and how much of it was used on the site. */
export function getDailySelfUseRate(curves: Curves): DailyFigures {
  const on = readerOf(curves, 'eTotal')
  const rates = on('selfUseRate').map(({ value }) => percent(value, 1))
  return {
    ...scaleBars([{ ...looks.generation, data: on('eTotal') }]),
    rate: { name: '日光伏消纳率', data: rates },
  }
}

/** Reads the figures of a month by tag, on the days that one of them has. */
function readerOf(curves: Curves, leading: string) {
  const pointsOf = (tag: string) => entriesOf(curves.find((curve) => curve.tag === tag)?.curves)
  const days = pointsOf(leading)
    .map(({ dateTime }) => dateTime)
    .sort()
  return (tag: string): CurvePoint[] => {
    const points = keyBy(pointsOf(tag), 'dateTime')
    return days.map((dateTime) => points[dateTime] ?? { dateTime })
  }
}

function percent(part: CurvePoint['value'], whole: CurvePoint['value']) {
  const share = (100 * (s2n(part) ?? Number.NaN)) / (s2n(whole) ?? Number.NaN)
  return Number.isFinite(share) ? share.toFixed(2) : MISSING
}

/** One unit for all bars, and an axis that reaches to the top of the stacks. */
function scaleBars(bars: readonly (BarLook & { data: CurvePoint[] })[]) {
  const parts = bars.filter(({ stack }) => stack)
  const heights = bars[0]?.data.map(({ dateTime }, day) => ({
    dateTime,
    value: parts.reduce((height, { data }) => height + (s2n(data[day]?.value) ?? 0), 0),
  }))
  const { seriesDatas, xAxisData, unit, max, interval } = getChartDataConvert(
    [...bars, { name: '', data: heights ?? [] }],
    'kWh',
  )
  return {
    days: xAxisData,
    scale: { unit, max, interval },
    bars: bars.map((bar, place) => ({ ...bar, data: seriesDatas[place]?.data ?? [] })),
  }
}
