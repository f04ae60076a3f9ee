import dayjs from 'dayjs'
import { plotWithin } from '@/components/chart/axes'
import { barsAndLines, line } from '@/components/chart/barsAndLines'
import { horizontalColor, verticalColor } from '@/components/chart/colors'
import { pageFunction } from '@/components/chart/pageFunction'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { DevicePowerPoint, KeyNode } from '@/services/endpoints/tasks.records'
import { getChartDataConvert } from '@/utils/chartData'
import { keyNodes } from './keyNodes'

const STEP_MINUTES = 5
const STEPS_A_DAY = (24 * 60) / STEP_MINUTES

/** The points, or those of today without a value where there are none. */
export function pointsOrToday(points: readonly DevicePowerPoint[]): readonly DevicePowerPoint[] {
  if (points.length > 0) return points
  const start = dayjs().startOf('day')
  return Array.from({ length: STEPS_A_DAY + 1 }, (_, step) => ({
    dateTime: start.add(step * STEP_MINUTES, 'minute').format('YYYY-MM-DD HH:mm'),
  }))
}

/** Where an event stands among the points: at the first one after it, or else at the last. */
export function placeOf(event: KeyNode, points: readonly DevicePowerPoint[]) {
  const moment = dayjs(event.dateTime)
  const next = points.findIndex(({ dateTime }) => dayjs(dateTime).isAfter(moment))
  return next < 0 ? points.length - 1 : next
}

/** The power of a device around its repair, with what happened meanwhile. */
export function powerCurveOptions(points: readonly DevicePowerPoint[], events: readonly KeyNode[]) {
  const data = points.map(({ dateTime, value }) => ({ dateTime, value: value ?? 0 }))
  const { seriesDatas, xAxisData, ...scale } = getChartDataConvert([{ name: '功率', data }], 'w')
  return {
    ...barsAndLines({
      columns: xAxisData,
      columnLabel: {
        interval: 'auto',
        showMaxLabel: true,
        hideOverlap: true,
        formatter: pageFunction('timeLabel', 'HH:mm', 1, 'MM/DD HH:mm'),
      },
      left: {
        ...scale,
        series: seriesDatas.map((series) => ({
          ...line({ name: series.name, data: series.data, color: horizontalColor(['#C74774', '#4F51D4']) }),
          areaStyle: { color: verticalColor(['rgba(137, 76, 166, 0.2)', 'rgba(238, 10, 10, 0)']) },
          markPoint: {
            data: events.map((event) => ({
              coord: [placeOf(event, points), 0],
              symbolSize: 14,
              symbol: keyNodes[event.key ?? '']?.symbol,
            })),
          },
        })),
      },
    }),
    grid: plotWithin({ top: '15%', left: 8, right: 28, bottom: 0 }),
    tooltip: rowsTooltip({ heading: '{label}' }),
  }
}
