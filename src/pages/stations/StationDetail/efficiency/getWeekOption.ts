import { plotWithin } from '@/components/chart/axes'
import { bars, barsAndLines, line } from '@/components/chart/barsAndLines'
import { verticalColor } from '@/components/chart/colors'
import { axisLabelFormatterEnum } from '@/components/chart/labels'
import { pairedLegend } from '@/components/chart/legend'
import { rowsTooltip } from '@/components/chart/tooltip'
import { Colors } from '@/theme/colors'
import { MISSING } from '@/utils/number'
import type { DailyFigures } from './dailyFigures'

/** The days that a chart shows at a time. */
export const WEEK = 7

/** Of the names below a chart, two in each. */
const ROW = 20

/** Seven days of a month, one of them marked. */
export function getWeekOption({ days, scale, bars: energies, rate }: DailyFigures, first: number, marked?: string) {
  const week = <Item>(all: readonly Item[]) => all.slice(first, first + WEEK)
  const columns = week(days)
  // The whole is told before its parts.
  const told = [...energies.filter(({ stack }) => !stack), ...energies.filter(({ stack }) => stack)]
  const rows = days.map((_, day) =>
    [
      ...told.map(({ name, data }) => ({ name, ...data[day] })),
      { name: rate.name, value: rate.data[day], unit: '%' },
    ].map(({ name, value, unit }) => ({ name, value, unit: value === MISSING ? '' : unit })),
  )

  const energySeries = energies.map(({ name, colors, width, stack, data }, place) => {
    const drawn = bars({
      name,
      stack,
      color: verticalColor(colors),
      // The first series tells the figures of them all.
      data: week(data.map(({ value }, day) => ({ value, rows: place === 0 ? rows[day] : [] }))),
    })
    const border = stack && { borderColor: Colors.white, borderWidth: 1 }
    return { ...drawn, barWidth: width, barGap: '70%', itemStyle: { ...drawn.itemStyle, ...border } }
  })
  const rateLine = line({
    name: rate.name,
    data: week(rate.data).map((value) => ({ value, rows: [] })),
    selected: marked === undefined ? undefined : columns.indexOf(marked),
  })
  const named = [...energySeries, rateLine]
  return {
    ...barsAndLines({
      columns: columns.map((day) => (day === marked ? { value: day, textStyle: { color: '#824CAA' } } : day)),
      columnLabel: { formatter: axisLabelFormatterEnum.day },
      left: { ...scale, series: energySeries },
      right: { unit: '%', max: 100, interval: 20, series: [rateLine] },
    }),
    tooltip: rowsTooltip(),
    grid: plotWithin({ top: '10%', left: 12, right: 12, bottom: 17 + ROW * Math.ceil(named.length / 2) }),
    legend: pairedLegend(named).map((column) => ({ ...column, selectedMode: false })),
  }
}
