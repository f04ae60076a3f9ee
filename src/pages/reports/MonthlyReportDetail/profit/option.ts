import { plotWithin } from '@/components/chart/axes'
import { bars, barsAndLines, line } from '@/components/chart/barsAndLines'
import { singleBarColor } from '@/components/chart/colors'
import { legendOf } from '@/components/chart/legend'
import { scaleAxis } from '@/components/chart/scaleAxis'
import type { MonthFigures } from '@/services/endpoints/reports.records'
import { widthRate } from '@/theme'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

/** What the stations earned and generated, month by month. */
export function option(monthEProfits?: readonly MonthFigures[] | null) {
  const months = entriesOf(monthEProfits)
  const {
    points: [profits = []],
    ...profitAxis
  } = scaleAxis(
    '元',
    months.map(({ totalProfit }) => totalProfit ?? MISSING),
  )
  const {
    points: [energies = []],
    ...energyAxis
  } = scaleAxis(
    'kWh',
    months.map(({ totalE }) => totalE ?? MISSING),
  )
  const profit = {
    ...bars({ name: '收益', data: profits }),
    barWidth: 6,
    itemStyle: { borderRadius: [3, 3, 0, 0], color: singleBarColor },
  }
  return {
    ...barsAndLines({
      columns: months.map(({ month }) => getMoment(month, 'M月')),
      // A whole year stands side by side.
      columnLabel: { fontSize: 8 * widthRate },
      left: { ...profitAxis, series: [profit] },
      right: { ...energyAxis, series: [line({ name: '发电量', data: energies })] },
    }),
    tooltip: { show: false },
    grid: plotWithin({ top: 32, left: 0, right: 8, bottom: 32 }),
    legend: legendOf([{ name: '收益' }, { name: '发电量', icon: 'none' }]),
  }
}
