import { s2n } from '@/utils/number'
import { type AxisScale, columnAxis, fitAxis, plotWithin, valueAxis } from './axes'
import { lineColor } from './colors'
import { emphasisSymbolIcon, symbolIcon } from './symbols'
import { rowsTooltip } from './tooltip'

/** A figure and the unit in which it is drawn; the tooltip tells both. */
export interface ChartPoint {
  value?: number | string | null
  unit?: string
}

/** A series of ECharts, such as `bars` and `line` make it. */
export interface Drawn {
  type: string
  name?: string
  stack?: string
  data: readonly ChartPoint[]
}

/** Series that share a value axis, already counted in one unit. */
export interface ChartSide<Series extends Drawn = Drawn> extends AxisScale {
  unit?: string
  series: readonly Series[]
  /** What this axis has otherwise than usual. */
  axis?: object
}

interface Content<Left extends Drawn, Right extends Drawn> {
  /** The labels of the columns. */
  columns: readonly unknown[]
  /** What their labels have otherwise than usual, such as an entry of `axisLabelFormatterEnum`. */
  columnLabel?: object
  left: ChartSide<Left>
  right?: ChartSide<Right>
}

/** Series over the same columns, each side scaled by a rule of its own. */
export function barsAndLines<Left extends Drawn, Right extends Drawn = never>({
  columns,
  columnLabel,
  left,
  right,
}: Content<Left, Right>) {
  const sides = right ? [left, right] : [left]
  return {
    tooltip: rowsTooltip(),
    grid: plotWithin({ top: '10%', left: 16, right: 16, bottom: 37 }),
    xAxis: [columnAxis(columns, columnLabel)],
    yAxis: sides.map((side, place) => ({
      ...valueAxis(side.unit, fitAxis(side, lowestOf(side.series)), place === 0 ? 'left' : 'right'),
      ...side.axis,
    })),
    series: sides
      .flatMap((side, yAxisIndex) => side.series.map((series: Left | Right) => ({ ...series, yAxisIndex })))
      // Without an id, a series takes the place of the former one of the same name.
      .map((series, place) => ({ ...series, id: String(place) })),
  }
}

/** The lowest figure below 0, or the depth of the deepest stack. */
function lowestOf(series: readonly Drawn[]): number {
  const depths = new Map<unknown, number>()
  for (const one of series) {
    const key = one.stack ?? one
    const lowest = one.data.reduce((least, { value }) => Math.min(least, s2n(value) ?? 0), 0)
    depths.set(key, (depths.get(key) ?? 0) + lowest)
  }
  return Math.min(0, ...depths.values())
}

interface SeriesContent<Point extends ChartPoint> {
  name: string
  data: readonly Point[]
  color?: object
}

export const bars = <Point extends ChartPoint>({
  stack,
  color,
  ...series
}: SeriesContent<Point> & { stack?: string }) => ({
  ...series,
  stack,
  type: 'bar',
  barWidth: 5,
  itemStyle: { borderRadius: 3, color },
})

/** A line with a picture at each point, a larger one in the chosen column. */
export const line = <Point extends ChartPoint>({
  name,
  data,
  color = lineColor,
  selected,
}: SeriesContent<Point> & { selected?: number }) => ({
  name,
  data: data.map((point, index) => ({
    ...point,
    symbol: index === selected ? emphasisSymbolIcon : symbolIcon,
    symbolSize: index === selected ? 12 : 10,
    symbolOffset: [0, 0],
  })),
  type: 'line',
  symbol: 'circle',
  symbolSize: 4,
  itemStyle: { color },
  lineStyle: { width: 1 },
  emphasis: { lineStyle: { width: 1 } },
})
