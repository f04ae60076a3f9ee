import { plotWithin, yearText } from '@/components/chart/axes'
import { bars, barsAndLines } from '@/components/chart/barsAndLines'
import { twoBarColorI, twoBarColorII } from '@/components/chart/colors'
import { axisLabelFormatterEnum } from '@/components/chart/labels'
import { legendOf } from '@/components/chart/legend'
import { scaleAxis } from '@/components/chart/scaleAxis'
import { rowsTooltip } from '@/components/chart/tooltip'
import { s2n } from '@/utils/number'
import type { Month, Subject } from './subjects'

/** Two bars for each month. The axis has room for both together; the unit stands above the chart. */
export function getMonthBars(months: readonly Month[], { unit, names }: Subject) {
  const valuesOf = (field: 'total' | 'self' | 'grid') => months.map((month) => s2n(month[field]) ?? 0)
  const { points, unit: shownUnit, ...axis } = scaleAxis(unit, valuesOf('total'), valuesOf('self'), valuesOf('grid'))
  const [, self = [], grid = []] = points
  const named = (name: string, values: typeof self) => values.map((point) => ({ ...point, rows: [{ name, ...point }] }))
  const series = [
    bars({ name: names.self, data: named('自发自用', self), color: twoBarColorI }),
    bars({ name: names.grid, data: named('自发上网', grid), color: twoBarColorII }),
  ]
  return {
    unit: shownUnit,
    option: {
      ...barsAndLines({
        columns: months.map(({ date }) => date),
        columnLabel: { ...yearText, formatter: axisLabelFormatterEnum.month },
        left: { ...axis, series },
      }),
      grid: plotWithin({ top: 16, left: 0, right: 4, bottom: 40 }),
      legend: legendOf(series),
      tooltip: rowsTooltip({ colon: '：', decimals: 2 }),
    },
  }
}
