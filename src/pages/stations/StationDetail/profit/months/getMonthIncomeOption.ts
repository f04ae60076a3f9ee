import dayjs from 'dayjs'
import { plotWithin, yearText } from '@/components/chart/axes'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { tappedLabelColor } from '@/components/chart/labels'
import { rowsTooltip } from '@/components/chart/tooltip'
import { alignPeriods, type CurvePoint } from '@/utils/chartData'
import { s2n } from '@/utils/number'

export interface MonthLine {
  name: string
  color: string
}

/** From here on money and energy are counted in 万. */
const LARGE = 1e5

function scaleFor(curves: readonly (readonly CurvePoint[])[], unit: string) {
  const highest = Math.max(0, ...curves.flat().map(({ value }) => s2n(value) ?? 0))
  return unit !== '%' && highest >= LARGE ? { divisor: 1e4, unit: `万${unit}` } : { divisor: 1, unit }
}

function labelOf({ dateTime }: CurvePoint) {
  const month = dayjs(dateTime).month()
  return month === dayjs().month() ? '当月' : `${month + 1}月`
}

/** A line for each curve. A month without a figure counts 0. */
export function getMonthIncomeOption(
  curves: readonly (readonly CurvePoint[])[],
  lines: readonly MonthLine[],
  baseUnit: string,
) {
  const { divisor, unit } = scaleFor(curves, baseUnit)
  const months = alignPeriods(curves, 'month')
  const option = barsAndLines({
    columns: (months.find(({ length }) => length) ?? []).map(labelOf),
    columnLabel: { ...yearText, color: tappedLabelColor },
    left: {
      unit,
      series: lines.map(({ name, color }, place) => ({
        name,
        type: 'line',
        data: (months[place] ?? []).map(({ value }) => ({ value: (s2n(value) ?? 0) / divisor, unit })),
        symbol: 'circle',
        symbolSize: 4,
        itemStyle: { color, opacity: 0 },
        lineStyle: { width: 1.5, color },
        emphasis: { itemStyle: { opacity: 1 }, lineStyle: { width: 1 } },
      })),
    },
  })
  return {
    ...option,
    xAxis: option.xAxis.map((axis) => ({ ...axis, boundaryGap: false })),
    grid: plotWithin({ top: 30, left: 12, right: 20, bottom: 8 }),
    tooltip: rowsTooltip({ heading: '{label}', decimals: 2 }),
  }
}
