import { trendOptions } from '@/components/chart/trendOptions'
import type { AssetMonthlyCurves, CurvePoint } from '@/services/endpoints/assets.records'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { s2n } from '@/utils/number'

export type TrendKind = 'profit' | 'elec'

/** The largest first: a trend whose highest figure reaches `from` is drawn in `unit`. */
const units: Record<TrendKind, readonly { from: number; divisor: number; unit: string }[]> = {
  profit: [
    { from: 1e8, divisor: 1e8, unit: '亿元' },
    { from: 1e7, divisor: 1e7, unit: '千万元' },
    { from: 1e6, divisor: 1e6, unit: '百万元' },
    { from: 1e5, divisor: 1e4, unit: '万元' },
    { from: 0, divisor: 1, unit: '元' },
  ],
  elec: [
    { from: 1e5, divisor: 1e4, unit: '万kWh' },
    { from: 0, divisor: 1, unit: 'kWh' },
  ],
}

/** Above and below 0 the axis ends at a multiple of it, and it has as many steps. */
const STEPS = 5

/** The month that a point of the trend stands for, with what became of its energy. */
export const monthOf = ({ monthlyProfitAndEleDetails }: AssetMonthlyCurves, dateTime?: string) =>
  entriesOf(monthlyProfitAndEleDetails).find(({ month }) => month === getMoment(dateTime, 'YYYY-MM-DD'))

/** The months that a trend shows. */
export const pointsOf = (kind: TrendKind, { monthlyProfitCurve, monthlyPowerEleCurve }: AssetMonthlyCurves) =>
  entriesOf(kind === 'profit' ? monthlyProfitCurve : monthlyPowerEleCurve)

/** Revenue or generation by month. */
export function getTrend(kind: TrendKind, curves: AssetMonthlyCurves, selected?: number) {
  const points = pointsOf(kind, curves)
  const values = points.map(({ value }) => s2n(value))
  const highest = values.reduce<number>((high, value = 0) => Math.max(high, value), 0)
  const lowest = values.reduce<number>((low, value = 0) => Math.min(low, value), 0)
  const { divisor, unit } = units[kind].find(({ from }) => highest >= from) ?? { divisor: 1, unit: '' }

  const min = STEPS * Math.floor(lowest / divisor / STEPS)
  const max = STEPS * Math.ceil(highest / divisor / STEPS)
  const secondOf = { profit: priceOf, elec: selfUseRateOf }[kind]
  return trendOptions({
    currentChart: kind,
    unit,
    columns: points.map(({ dateTime }) => getMoment(dateTime, 'M月')),
    points: points.map((point, index) => ({
      value: scaled(values[index], divisor),
      revenue: secondOf(point, curves),
    })),
    min,
    max,
    interval: (max - min) / STEPS,
    selected,
  })
}

/** Cut, not rounded: a month never seems to have brought more than it did. */
function scaled(value: number | undefined, divisor: number) {
  if (value === undefined || divisor === 1) return value
  return Math.floor((100 * value) / divisor) / 100
}

/** 元 for each kWh of the month. */
function priceOf({ dateTime, value }: CurvePoint, { monthlyPowerEleCurve }: AssetMonthlyCurves) {
  const energy = s2n(entriesOf(monthlyPowerEleCurve).find((point) => point.dateTime === dateTime)?.value)
  const profit = s2n(value)
  return energy && profit !== undefined ? profit / energy : undefined
}

/** In percent. */
function selfUseRateOf({ dateTime }: CurvePoint, curves: AssetMonthlyCurves) {
  const { selfUseElec, upGridElec } = monthOf(curves, dateTime) ?? {}
  const used = s2n(selfUseElec) ?? 0
  const total = used + (s2n(upGridElec) ?? 0)
  return total ? (100 * used) / total : 0
}
