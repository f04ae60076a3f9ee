import { type AxisScale, plotWithin, yearText } from './axes'
import { barsAndLines, line } from './barsAndLines'
import { verticalColor } from './colors'
import { markedColumns } from './labels'
import { rowsTooltip } from './tooltip'

interface TrendPoint {
  /** In the unit of the trend. */
  value?: number | string | null
  /** Of revenue: what each kWh brought, in 元. Of energy: how much was used where it was made, in percent. */
  revenue?: number | null
}

interface Trend extends AxisScale {
  /** Below 0 the axis begins here. */
  min?: number
  currentChart?: 'profit' | 'elec'
  unit?: string
  /** The labels of the points. */
  columns?: readonly string[]
  points?: readonly TrendPoint[]
  /** The tapped point. */
  selected?: number
}

const rowNames = {
  profit: { value: '发电收益', revenue: '度电收益', revenueUnit: '元/kWh' },
  elec: { value: '发电量', revenue: '自发自用率', revenueUnit: '%' },
}

/** Revenue or energy as a line above a pale area; the tooltip adds a second figure to each point. */
export function trendOptions({
  currentChart = 'elec',
  unit = '',
  columns = [],
  points = [],
  selected,
  min = 0,
  ...scale
}: Trend = {}) {
  const names = rowNames[currentChart]
  const data = points.map(({ value, revenue }) => ({
    value,
    rows: [
      { name: names.value, value, unit },
      { name: names.revenue, value: revenue, unit: names.revenueUnit },
    ],
  }))
  const area = { color: verticalColor(['rgba(137, 76, 166, 0.2)', 'rgba(137, 76, 166, 0)']) }
  return {
    ...barsAndLines({
      columns: markedColumns(columns, selected),
      columnLabel: yearText,
      left: {
        ...scale,
        unit,
        series: [{ ...line({ name: names.value, data, selected }), areaStyle: area }],
        axis: min < 0 ? { min, ...scale } : {},
      },
    }),
    grid: plotWithin({ top: 30, left: 12, right: 0, bottom: 10 }),
    tooltip: rowsTooltip({ heading: '{label}:', notice: true, decimals: 2 }),
  }
}
