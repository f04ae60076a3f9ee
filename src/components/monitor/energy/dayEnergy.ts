import dayjs from 'dayjs'
import { twoBarColorI, twoBarColorII } from '@/components/chart/colors'
import { source } from '@/hooks/useSource'
import type { CurvePoint } from '@/services/endpoints/assets.records'
import { groups } from '@/services/endpoints/groups'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { keyBy } from '@/utils/keyBy'
import { type EnergyLook, energyBars, energyOption, energyScale } from './energyBars'

interface Week {
  id: string | number
  /** "YYYY-MM-DD" */
  lastDay: string
}

/** kWh */
export interface DayEnergy {
  /** "MM/DD" */
  label: string
  actual?: number | null
  theoretical?: number | null
}

/** Seven days. */
function rangeOf({ lastDay }: Week) {
  const end = dayjs(lastDay).endOf('day')
  const [beginDate, endDate] = [end.subtract(6, 'day').startOf('day'), end].map((time) =>
    time.format('YYYY-MM-DD HH:mm:ss'),
  )
  return { beginDate, endDate }
}

function daysOf(actual?: readonly CurvePoint[], theoretical?: readonly CurvePoint[]): DayEnergy[] {
  const dated = (points?: readonly CurvePoint[]) =>
    entriesOf(points).map(({ dateTime, value }) => ({ label: getMoment(dateTime, 'MM/DD'), value }))
  const possible = keyBy(dated(theoretical), 'label')
  return dated(actual).map(({ label, value }) => ({ label, actual: value, theoretical: possible[label]?.value }))
}

export const weekEnergy = {
  '3.0': source(
    groups['3.0'].pvMonitor.eDay,
    (week: Week) => ({ systemId: week.id, dateRange: rangeOf(week) }),
    ({ realECurves, assessmentECurves }) => daysOf(realECurves?.curves, assessmentECurves?.curves),
  ),
  '2.0': source(
    groups['2.0'].monitor.gen,
    (week: Week) => ({ stationId: week.id, ...rangeOf(week) }),
    ({ realDayECurves, theoreticalDayECurves }) => daysOf(realDayECurves, theoreticalDayECurves),
  ),
}

const series = {
  actual: { name: '实际发电量', color: twoBarColorII },
  theoretical: { name: '理论发电量', color: twoBarColorI },
}

export interface WeekLook extends EnergyLook {
  order: readonly (keyof typeof series)[]
}

export function weekOption(days: readonly DayEnergy[], look: WeekLook, selected: number) {
  const figures = days.flatMap(({ actual, theoretical }) => [actual, theoretical])
  const scale = energyScale(figures)
  return energyOption({
    labels: days.map(({ label }) => label),
    selected,
    scale,
    figures,
    series: look.order.map((key) => energyBars({ ...series[key], values: days.map((day) => day[key]) }, scale, look)),
  })
}
