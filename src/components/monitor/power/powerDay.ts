import dayjs from 'dayjs'
import { source } from '@/hooks/useSource'
import type { CurvePoint } from '@/services/endpoints/assets.records'
import { groups } from '@/services/endpoints/groups'
import { ChartData } from '@/utils/chartData'
import { entriesOf } from '@/utils/entriesOf'

interface PowerDay {
  id: string | number
  /** "YYYY-MM-DD" */
  date: string
}

/** Powers in W, and the actual one as a fraction of the capacity. */
export type PowerCurves = ReturnType<typeof curvesOf>

const pointsOf = (points?: readonly CurvePoint[]) =>
  entriesOf(points).map(({ dateTime, value }) => ({ dateTime, value }))

const curvesOf = (actual?: CurvePoint[], theoretical?: CurvePoint[], ratio?: CurvePoint[]) => ({
  actual: pointsOf(actual),
  theoretical: pointsOf(theoretical),
  ratio: pointsOf(ratio),
})

const FORMAT = 'YYYY-MM-DD HH:mm:ss'

/** The first and the last moment of a day; this one goes until now. */
export function rangeOf(date: string) {
  const day = dayjs(date)
  const end = day.isSame(dayjs(), 'day') ? dayjs() : day.endOf('day')
  return [day.format(FORMAT), end.format(FORMAT)] as const
}

export const powerDay = {
  '3.0': source(
    groups['3.0'].pvMonitor.powerDay,
    ({ id, date }: PowerDay) => {
      const [beginDate, endDate] = rangeOf(date)
      return { systemId: id, dateRange: { beginDate, endDate } }
    },
    ({ realPowerCurves, theoreticalPowerCurves, realTimePowerNormalCurves }) =>
      curvesOf(realPowerCurves?.curves, theoreticalPowerCurves?.curves, realTimePowerNormalCurves),
  ),
  '2.0': source(
    groups['2.0'].monitor.withToday,
    ({ id, date }: PowerDay) => {
      const [beginDateTime, endDateTime] = rangeOf(date)
      return { stationId: id, beginDateTime, endDateTime }
    },
    ({ realPowerCurves, theoreticalPowerCurves, powerPercentCurves }) =>
      curvesOf(realPowerCurves, theoreticalPowerCurves, powerPercentCurves),
  ),
}

/** The values of each curve at every fifth minute of the day, as far as it is over. */
export function slotsOf(curves: PowerCurves, date: string) {
  const names = { timeList: 'times', time: 'dateTime', value: 'value' }
  const grid = new ChartData(5, ...rangeOf(date), 'mm', names, true, true)
  grid.addData(curves)
  const { actual = [], theoretical = [], ratio = [] } = grid.data
  return { actual, theoretical, ratio }
}
