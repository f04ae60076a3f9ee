import dayjs from 'dayjs'
import type { ChartPoint } from '@/components/chart/barsAndLines'
import { lineColor, singleBarColor, twoBarColorI, twoBarColorII, verticalColor } from '@/components/chart/colors'
import { scaleAxis } from '@/components/chart/scaleAxis'
import { dot, emphasisSymbolIcon, symbolIcon } from '@/components/chart/symbols'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { DayPoint } from '@/services/endpoints/devices.records'
import { dayLines, grid, gridAboveLegend, LABELLED, legend, valuesOfDay, valuesSoFar } from './day'
import { weekBars } from './week'

type Points = readonly DayPoint[]

/** A line that stands alone. */
const singleLine = (name: string, data: readonly ChartPoint[]) => ({
  type: 'line',
  name,
  data,
  symbol: emphasisSymbolIcon,
  symbolSize: 18,
  itemStyle: { color: lineColor },
  lineStyle: { width: 1.5 },
  areaStyle: { color: verticalColor(['rgba(137, 76, 166, 0.1)', 'rgba(238, 10, 10, 0)']) },
})

/** A mark is shown under the finger alone. */
const quiet = { showSymbol: false, lineStyle: { width: 1 } }

/** The power of an inverter (W) over a day. */
export function powerCurveOption(watts: Points, day: string) {
  const kilowatts = valuesOfDay(watts, day).map((value) => value / 1000)
  const { points, ...axis } = scaleAxis('kW', kilowatts)
  // The chart draws a mark at each label, and elsewhere one under the finger alone.
  const marked = points[0]?.map((point, slot) =>
    slot % LABELLED === 0 ? { ...point, symbol: symbolIcon, symbolSize: 6 } : point,
  )
  return dayLines({ ...axis, series: [singleLine('功率', marked ?? [])] })
}

/** What an inverter generated (kWh) on each day of a week. */
export const generationOption = (points: Points, selected?: number) => ({
  ...weekBars({ unit: 'kWh', series: [{ name: '日发电量', points, color: singleBarColor }], selected }),
  grid,
  tooltip: rowsTooltip({ notice: true, nameless: true }),
})

/** The day that points tell of. */
const dayOf = (...lists: Points[]) => dayjs(lists.find(([first]) => first)?.[0]?.dateTime).format('YYYY-MM-DD')

/** Sun on the level ground and on the panels (W/m²) in the course of a day, as far as it is known or to its end. */
export function irradianceOption(level: Points, tilted: Points, isCut: boolean) {
  const day = dayOf(level, tilted)
  const valuesOf = isCut ? valuesSoFar : valuesOfDay
  const { points, ...axis } = scaleAxis('W/m²', valuesOf(level, day), valuesOf(tilted, day))
  const line = (name: string, color: string, data = points[0]) => ({
    type: 'line',
    name,
    data: data ?? [],
    symbol: dot(color),
    symbolSize: 8,
    itemStyle: { color },
    ...quiet,
  })
  return {
    ...dayLines({
      ...axis,
      series: [line('水平辐照瞬时值', '#4E51D4'), line('倾斜辐照瞬时值', '#C84773', points[1])],
    }),
    grid: gridAboveLegend,
    legend: legend({ itemWidth: 14, itemHeight: 6 }),
    tooltip: rowsTooltip({ heading: '{label}', decimals: 2 }),
  }
}

/** The air (℃) in the course of a day. */
export function temperatureOption(points: Points, isCut: boolean) {
  const values = (isCut ? valuesSoFar : valuesOfDay)(points, dayOf(points))
  const air = singleLine(
    '环境温度',
    values.map((value) => ({ value, unit: '℃' })),
  )
  return {
    ...dayLines({ unit: '℃', series: [{ ...air, ...quiet }] }),
    grid: gridAboveLegend,
    legend: legend({ itemWidth: 14, itemHeight: 12 }),
    tooltip: rowsTooltip({ heading: '{label}' }),
  }
}

/** What the sun brought on each day of a week. */
export const irradiationOption = (level: Points, tilted: Points, selected?: number) => ({
  ...weekBars({
    unit: 'W/m²',
    series: [
      { name: '水平辐照累计量', points: level, color: twoBarColorI },
      { name: '倾斜辐照累计量', points: tilted, color: twoBarColorII },
    ],
    selected,
    markedAgo: 1,
  }),
  grid: gridAboveLegend,
  legend: legend({ itemWidth: 7, itemHeight: 7 }),
  tooltip: rowsTooltip({ notice: true }),
})
