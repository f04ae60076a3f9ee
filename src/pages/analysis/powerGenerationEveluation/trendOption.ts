import dayjs from 'dayjs'
import { plotWithin } from '@/components/chart/axes'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { legendOf } from '@/components/chart/legend'
import { scaleAxis } from '@/components/chart/scaleAxis'
import { dot } from '@/components/chart/symbols'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { GuaranteePoint } from '@/services/endpoints/guarantee.records'
import { entriesOf } from '@/utils/entriesOf'
import { s2n } from '@/utils/number'
import { slide } from './slide'

const lines = [
  { field: 'guaranteeE', name: '考核达标发电量', color: '#5D59D1' },
  { field: 'theoreticalE', name: '理论发电量', color: '#C44975' },
  { field: 'actualE', name: '实际发电量', color: '#F7CD54' },
] as const

const FORMAT = 'YYYY-MM-DD'

/** Stand there before the first day has been counted. */
const daysUntilToday = (): GuaranteePoint[] =>
  Array.from({ length: dayjs().date() }, (_, index) => ({
    month: dayjs()
      .date(index + 1)
      .format(FORMAT),
  }))

/** What was generated each day of this month, what was guaranteed and what the sun would have given. */
export function trendOption(currentMonth?: readonly GuaranteePoint[] | null) {
  const known = entriesOf(currentMonth)
  const days = known.length > 0 ? known : daysUntilToday()
  const energies = lines.map(({ field }) => days.map((day) => s2n(day[field])))
  const { points, unit, ...axis } = scaleAxis('kWh', ...energies.map((series) => series.map((energy) => energy ?? 0)))
  const series = lines.map(({ name, color }, place) => ({
    name,
    type: 'line',
    smooth: true,
    smoothMonotone: 'x',
    // A single point makes no line.
    showSymbol: days.length === 1,
    symbol: dot(color),
    symbolSize: 8,
    itemStyle: { color },
    lineStyle: { width: 1 },
    emphasis: { lineStyle: { width: 1 } },
    data: (points[place] ?? []).map(({ value }, index) => ({
      value,
      rows: [{ name, value: energies[place]?.[index] === undefined ? null : Number(value), unit }],
    })),
  }))
  return {
    ...barsAndLines({
      columns: days.map(({ month }) => dayjs(month).format(FORMAT)),
      left: { ...axis, unit, series },
    }),
    grid: plotWithin({ top: '14%', left: 16, right: 0, bottom: 36 }),
    legend: {
      ...legendOf(series.map(({ name }) => ({ name, icon: 'roundRect' }))),
      itemHeight: 3,
      itemGap: 10,
      inactiveColor: 'rgba(150, 151, 153, 0.4)',
    },
    dataZoom: slide(days.length, 4, days.length - 4),
    tooltip: rowsTooltip({ notice: true, decimals: 2 }),
  }
}
