import dayjs from 'dayjs'
import { plotWithin } from '@/components/chart/axes'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { legendOf } from '@/components/chart/legend'
import { scaleAxis } from '@/components/chart/scaleAxis'
import { rowsTooltip } from '@/components/chart/tooltip'
import { times } from '@/components/monitor/power/powerOption'
import type { CurvePoint } from '@/services/endpoints/assets.records'
import type { TheoryPowerCurves } from '@/services/endpoints/monitoring.records'
import { ChartData } from '@/utils/chartData'
import { entriesOf } from '@/utils/entriesOf'

interface Curve {
  key: keyof TheoryPowerCurves
  name: string
  color: string
}

const powers: Curve[] = [
  { key: 'theoreticalPowerCurves', name: '理论功率', color: '#5D59D1' },
  { key: 'realPowerCurves', name: '实际功率', color: '#C44975' },
]
const sun: Curve[] = [{ key: 'irradianceCurves', name: '辐照度', color: '#F7CD54' }]

const EVERY_FOUR_HOURS = 47

/** Marks of the legend. */
const dash = { icon: 'roundRect', itemWidth: 14, itemHeight: 3 }

const names = { timeList: 'times', time: 'dateTime', value: 'value' }

/** The course of a day: powers at the left axis, the sun at the right one. */
export function powerOption(curves: TheoryPowerCurves = {}) {
  const known = (wanted: Curve[]) => wanted.filter(({ key }) => curves[key])
  const [first] = known([...powers, ...sun]).flatMap(({ key }) => entriesOf(curves[key]))
  const day = first ? dayjs(first.dateTime) : dayjs().subtract(1, 'day')

  const side = (wanted: Curve[], inUnit: string) => {
    const { points, ...scale } = scaleAxis(inUnit, ...wanted.map(({ key }) => courseOf(entriesOf(curves[key]), day)))
    return { ...scale, series: wanted.map(({ name, color }, place) => smoothLine(name, color, points[place] ?? [])) }
  }
  const [left, right] = [side(known(powers), 'kW'), side(known(sun), 'W/㎡')]
  return {
    ...barsAndLines({ columns: times, columnLabel: { interval: EVERY_FOUR_HOURS }, left, right }),
    grid: plotWithin({ top: '15%', left: 12, right: 0, bottom: 38 }),
    legend: { ...legendOf(known([...powers, ...sun]).map(({ name }) => ({ name }))), ...dash },
    tooltip: rowsTooltip({ heading: `${day.format('MM/DD')} {label}`, decimals: 2 }),
  }
}

/** Every five minutes of the day; what a point tells holds until the next. */
function courseOf(points: readonly CurvePoint[], day: dayjs.Dayjs): number[] {
  const date = day.format('YYYY-MM-DD')
  const grid = new ChartData(5, `${date} 00:00:00`, `${date} 23:55:00`, 'mm', names)
  grid.addData({ course: points.map(({ dateTime, value }) => ({ dateTime, value })) })
  return grid.data.course ?? []
}

const smoothLine = (name: string, color: string, data: readonly object[]) => ({
  name,
  type: 'line',
  data,
  smooth: true,
  showSymbol: false,
  itemStyle: { color },
  lineStyle: { width: 1 },
})
