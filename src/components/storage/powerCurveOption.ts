import dayjs from 'dayjs'
import { axisText, plotWithin, valueAxis } from '@/components/chart/axes'
import { pageFunction } from '@/components/chart/pageFunction'
import { rowsTooltip } from '@/components/chart/tooltip'
import { Colors } from '@/theme/colors'
import { fixed, getYAxisValueObj } from '@/utils/convert'
import { s2n } from '@/utils/number'

export interface PowerCurveSeries {
  /** W: below 0 a storage is charged, above it gives. */
  chartData: readonly unknown[]
  /** When, in the same order. */
  xAxis: readonly string[]
}

interface PowerPoint {
  value?: number
  dateTime: string
}

/** The power of a storage over a day: charging below the zero line, discharging above it. */
export function getOption({ chartData, xAxis }: PowerCurveSeries) {
  const points = addZeros(xAxis.map((dateTime, place) => ({ value: s2n(chartData[place]), dateTime })))
  return getChartOption(
    points.map(({ value }) => value),
    points.map(({ dateTime }) => dateTime),
  )
}

/** Puts a zero between neighbours on both sides of the zero line, so that their areas meet there. */
export function addZeros(points: readonly PowerPoint[]): PowerPoint[] {
  return points.flatMap((point, place) => {
    const next = points[place + 1]
    if (!next || !((point.value ?? 0) * (next.value ?? 0) < 0)) return [point]
    const halfway = (dayjs(point.dateTime).valueOf() + dayjs(next.dateTime).valueOf()) / 2
    return [point, { value: 0, dateTime: dayjs(halfway).format('YYYY-MM-DD HH:mm:ss') }]
  })
}

const directions = [
  { name: '充电', color: 'rgba(59, 101, 238, 1)', opacity: 0.2, has: (power: number) => power <= 0 },
  { name: '放电', color: 'rgba(253, 174, 72, 1)', opacity: 0.2, has: (power: number) => power >= 0 },
  { name: '0', color: 'rgba(194, 194, 194, 1)', opacity: 0.1, has: (power: number) => power === 0 },
]

/** Shortly after midnight there is a single point, around which the chart would lay whole days. */
function hoursOf(times: readonly string[]) {
  const [first, last] = [times[0], times.at(-1)].map((time) => dayjs(time ?? Number.NaN).valueOf())
  return first && last ? { min: first, max: Math.max(last, first + SHORTEST_AXIS) } : undefined
}

const SHORTEST_AXIS = 60 * 60_000

export function getChartOption(powers: readonly (number | undefined)[], times: readonly string[]) {
  const { unit, dataArr } = getYAxisValueObj({ originData: powers, originUnit: 'W', changedUnit: 'kW', carry: 3 })
  // In kW the zero line stays without a colour of its own.
  const isDrawn = ({ name }: (typeof directions)[number]) => name !== '0' || unit === 'W'

  const series = directions.map((direction) => ({
    name: direction.name,
    type: 'line',
    symbol: 'none',
    itemStyle: { color: direction.color },
    lineStyle: { width: 1 },
    emphasis: { lineStyle: { width: 1 } },
    areaStyle: { opacity: direction.opacity },
    data: powers.map((power, place) => {
      const time = dayjs(times[place])
      const belongs = power !== undefined && isDrawn(direction) && direction.has(power)
      // A zero lies on all lines: the first one tells of it. What stands between two measurements tells nothing.
      const tells = belongs && time.minute() % 5 === 0 && directions.find(({ has }) => has(power)) === direction
      return {
        value: [time.valueOf(), belongs ? fixed(dataArr[place]?.value) : null],
        rows: tells ? [powerRow(power)] : [],
      }
    }),
  }))

  return {
    grid: plotWithin({ top: 30, left: 0, right: 16, bottom: 30 }),
    xAxis: {
      type: 'time',
      ...hoursOf(times),
      axisLine: { lineStyle: { color: Colors.borderLight } },
      axisTick: { show: false },
      splitLine: { show: false },
      axisLabel: { ...axisText, formatter: pageFunction('timeLabel', 'HH:mm', 2) },
    },
    yAxis: valueAxis(unit, { min: null, max: null, interval: null }),
    series,
    legend: {
      bottom: 0,
      itemGap: 62,
      selectedMode: false,
      // Leaves the line without its point.
      itemStyle: { opacity: 0 },
      textStyle: { color: Colors.txtDesc, fontSize: 12 },
      data: ['充电', '放电'],
    },
    tooltip: rowsTooltip({ heading: 'HH:mm' }),
  }
}

function powerRow(power: number) {
  const name = power === 0 ? '功率' : power > 0 ? '放电功率' : '充电功率'
  return Math.abs(power) < 1000
    ? { name, value: fixed(power), unit: 'W' }
    : { name, value: fixed(power / 1000), unit: 'kW' }
}
