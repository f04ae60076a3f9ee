import { bars, barsAndLines, line } from '@/components/chart/barsAndLines'
import { horizontalColor, verticalColor } from '@/components/chart/colors'
import { axisLabelColorEnum, axisLabelFormatterEnum, type DateLevel } from '@/components/chart/labels'
import { legendOf } from '@/components/chart/legend'
import { rowsTooltip } from '@/components/chart/tooltip'
import { alignTimes, getChartDataConvert } from '@/utils/chartData'
import { s2n } from '@/utils/number'
import type { CurveSeries } from './useProfitCurves'

/** Names that are not listed come first. */
const order = ['消纳收益', '上网收益', '度电收益', '消纳电量', '上网电量', '消纳率', '光伏', '储能']
const byOrder = (one: { name: string }, other: { name: string }) => order.indexOf(one.name) - order.indexOf(other.name)

/** Bars of money or energy on the left axis, a price or a rate as a line on the right one. */
export function getRevenueChartOption(series: readonly CurveSeries[], level: DateLevel, selected?: number) {
  if (!series.some(({ data }) => data.length)) return null
  const points = alignTimes(series.map(({ data }) => data))
  const aligned = series.map((one, place) => ({ ...one, data: points[place] ?? [] }))
  const barSeries = aligned.filter(({ type }) => type === 'bar').sort(byOrder)
  const lineSeries = aligned.filter(({ type }) => type === 'line')

  // The left axis reaches to the top of the stacks.
  const stacked = barSeries.filter(({ stack }) => stack)
  const heights = (points[0] ?? []).map(({ dateTime }, column) => ({
    dateTime,
    value: stacked.reduce((height, { data }) => height + (s2n(data[column]?.value) ?? 0), 0),
  }))
  const left = getChartDataConvert([...barSeries, { name: '', data: heights }], barSeries[0]?.unit ?? '')
  const right = getChartDataConvert(lineSeries, lineSeries[0]?.unit ?? '')
  const isRate = lineSeries[0]?.id === 'selfUseRate'

  return {
    ...barsAndLines({
      columns: left.xAxisData,
      columnLabel: { formatter: axisLabelFormatterEnum[level], color: axisLabelColorEnum[level] },
      left: {
        ...left,
        series: barSeries.map(({ name, stack, itemColors }, place) =>
          bars({
            name,
            stack: stack ? 'total' : undefined,
            data: left.seriesDatas[place]?.data ?? [],
            color: itemColors && verticalColor(itemColors),
          }),
        ),
      },
      right: lineSeries.length
        ? {
            ...right,
            ...(isRate && { max: 100, interval: 20 }),
            series: lineSeries.map(({ name, itemColors }, place) =>
              line({
                name,
                data: right.seriesDatas[place]?.data ?? [],
                color: itemColors && horizontalColor(itemColors),
                selected,
              }),
            ),
          }
        : undefined,
    }),
    tooltip: rowsTooltip({ colon: '：' }),
    legend: legendOf([...barSeries, ...lineSeries].sort(byOrder)),
  }
}
