import { plotWithin } from '@/components/chart/axes'
import { bars, barsAndLines } from '@/components/chart/barsAndLines'
import { verticalColor } from '@/components/chart/colors'
import { axisLabelFormatterEnum } from '@/components/chart/labels'
import { legendOf } from '@/components/chart/legend'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { MetricCurve } from '@/services/endpoints/profit.records'
import { alignTimes } from '@/utils/chartData'
import { entriesOf } from '@/utils/entriesOf'
import { s2n } from '@/utils/number'
import { metrics } from './metrics'

const colors = [
  ['#4E51D4', '#4E51D4'],
  ['#C84773', '#C84773'],
] as const

/** Revenue by day, 元 of one system type beside those of the other. */
export function getTotalOption(curves: readonly MetricCurve[]) {
  const points = alignTimes(curves.map(({ curves: own }) => entriesOf(own)))
  const largest = Math.max(0, ...points.flat().map(({ value }) => s2n(value) ?? 0))
  const [divisor, name] = largest >= 1e5 ? [1e4, '万元'] : [1, '元']
  const unit = curves.length ? name : ''
  const series = curves.map(({ tag }, place) =>
    bars({
      name: metrics[tag]?.name ?? '',
      color: verticalColor(colors[place % colors.length] ?? colors[0]),
      data: (points[place] ?? []).map(({ value }) => {
        const amount = s2n(value)
        return { value: amount === undefined ? null : amount / divisor, unit }
      }),
    }),
  )
  return {
    ...barsAndLines({
      columns: (points[0] ?? []).map(({ dateTime }) => dateTime),
      columnLabel: { formatter: axisLabelFormatterEnum.day },
      left: { unit, series },
    }),
    grid: plotWithin({ top: 30, left: 12, right: 20, bottom: 30 }),
    legend: legendOf(series),
    tooltip: rowsTooltip({ heading: 'MM/DD', notice: true, decimals: 2 }),
  }
}
