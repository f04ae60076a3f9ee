import dayjs from 'dayjs'
import { plotWithin } from '@/components/chart/axes'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { rowsTooltip } from '@/components/chart/tooltip'
import { times } from '@/components/monitor/power/powerOption'
import type { DayPoint } from '@/services/endpoints/devices.records'
import { Colors } from '@/theme/colors'
import { ChartData } from '@/utils/chartData'

const SLOT_MINUTES = 5

/** So many slots lie from one label to the next. */
export const LABELLED = (4 * 60) / SLOT_MINUTES

/** What was measured every five minutes of a day ("YYYY-MM-DD"). Gaps repeat the last figure, the future is 0. */
export function valuesOfDay(points: readonly DayPoint[], day: string): number[] {
  const grid = new ChartData(SLOT_MINUTES, `${day} 00:00:00`, `${day} 24:00:00`, 'mm', { time: 'dateTime' }, true, true)
  grid.addData({ values: points.map(({ dateTime, value }) => ({ dateTime, value })) })
  return grid.data.values ?? []
}

/** The same as far as the last point, or as now when there is none. */
export function valuesSoFar(points: readonly DayPoint[], day: string): number[] {
  const minutes = dayjs(points.at(-1)?.dateTime).diff(day, 'minute', true)
  return valuesOfDay(points, day).slice(0, Math.floor(minutes / SLOT_MINUTES) + 1)
}

const margins = { top: '12%', left: 12, right: 12, bottom: 0 }
export const grid = plotWithin(margins)
export const gridAboveLegend = plotWithin({ ...margins, top: '10%', bottom: 36 })

/** The names of the series, below the chart. */
export const legend = (mark: { itemWidth: number; itemHeight: number }) => ({
  ...mark,
  bottom: 0,
  itemGap: 32,
  icon: 'roundRect',
  textStyle: { fontSize: 12, color: Colors.txtLight },
})

/** Lines over the times of a day. */
export const dayLines = (left: Parameters<typeof barsAndLines>[0]['left']) => ({
  ...barsAndLines({ columns: times, columnLabel: { interval: LABELLED - 1 }, left }),
  grid,
  tooltip: rowsTooltip({ heading: '{label}', notice: true, decimals: 2 }),
})
