import { plotWithin } from '@/components/chart/axes'
import { bars, barsAndLines, line } from '@/components/chart/barsAndLines'
import { diagonalColor, horizontalColor } from '@/components/chart/colors'
import { tappedLabelColor } from '@/components/chart/labels'
import { lengendSelectedIcon, lengendUnselectedIcon } from '@/components/chart/symbols'
import { rowsTooltip } from '@/components/chart/tooltip'
import { Colors } from '@/theme/colors'
import { axisInterval, type ChartSeries, roundAxisMax, type ScaledSeries, scaleGroup, stackMax } from './scaleGroup'

export interface ChartContent {
  seriesData: readonly ChartSeries[]
  /** The labels of the columns. */
  xAxisData: readonly string[]
  /** The chosen column. */
  selectedIndex: number
  showLegend?: boolean
  /** By name, whether a series is shown. */
  selectedLengend: Readonly<Record<string, boolean>>
}

const grey = { color: '#BBC1CA', fontSize: 10 }

/** Bars on the left axis, lines on the right one. */
export function getOptions({ seriesData, selectedIndex, xAxisData, showLegend, selectedLengend }: ChartContent) {
  const barGroup = scaleGroup(seriesData.filter(({ type }) => type === 'bar'))
  const lineGroup = scaleGroup(seriesData.filter(({ type }) => type === 'line'))
  return {
    ...barsAndLines({
      columns: xAxisData,
      columnLabel: { fontSize: 7.5, fontWeight: 'normal', color: tappedLabelColor },
      left: {
        unit: barGroup.unit,
        ...reach(stackMax(barGroup.series) ?? barGroup.max),
        series: barGroup.series.map((series) => barSeries(series, barGroup.unit)),
        axis: {
          ...axisLook([0, 36, 0, 0]),
          splitLine: { lineStyle: { type: 'dashed', color: '#E6E6E6', width: 0.5 } },
        },
      },
      right: {
        unit: lineGroup.unit,
        ...reach(lineGroup.max),
        series: lineGroup.series.map(({ name, data, color }) =>
          line({
            name,
            data: data.map(({ value }) => ({ value, unit: lineGroup.unit })),
            color: horizontalColor([color[1], color[0]]),
            selected: selectedIndex,
          }),
        ),
        axis: axisLook([0, 0, 0, 26]),
      },
    }),
    grid: plotWithin({ top: 25, left: 0, right: 15, bottom: seriesData.length > 3 ? 75 : 50 }),
    legend: getLengend({ seriesData, showLegend, selectedLengend }),
    tooltip: rowsTooltip({ heading: '{label}:', hidesZero: true, padding: 6 }),
  }
}

function reach(highest: number) {
  const max = roundAxisMax(highest)
  return { max, interval: axisInterval(max) }
}

const axisLook = (padding: number[]) => ({ nameGap: 15, nameTextStyle: { ...grey, padding }, axisLabel: grey })

const barSeries = ({ name, stack, data, color, useSelfUnit }: ScaledSeries, groupUnit?: string) => ({
  ...bars({
    name,
    stack,
    data: data.map(({ value, unit }) => ({ value, unit: useSelfUnit ? unit : groupUnit })),
  }),
  barWidth: 6,
  itemStyle: { borderRadius: 2, color: diagonalColor(color) },
  emphasis: { itemStyle: { shadowBlur: 10, shadowColor: 'rgba(0,0,0,0.3)' } },
})

/** One row of names, or two pairs below each other. */
export function getLengend({
  seriesData,
  showLegend,
  selectedLengend,
}: Pick<ChartContent, 'seriesData' | 'showLegend' | 'selectedLengend'>) {
  const names = seriesData.map(({ name, type }) => {
    if (type === 'bar') return { name }
    return { name, icon: selectedLengend[name] === false ? lengendUnselectedIcon : lengendSelectedIcon }
  })
  const look = {
    show: showLegend,
    // The page forgets the user's choice when it loads anew.
    selected: selectedLengend,
    orient: 'horizontal',
    height: 20,
    itemWidth: 10,
    itemHeight: 10,
    textStyle: { color: Colors.txtLight, fontSize: 12, backgroundColor: 'transparent' },
  }
  if (names.length < 4) return [{ ...look, data: names, bottom: 16, itemGap: 30 }]

  const pair = {
    ...look,
    left: 75,
    formatter: '{column|{name}}',
    textStyle: { ...look.textStyle, rich: { column: { width: 80 } } },
  }
  return [
    { ...pair, data: names.slice(0, 2), bottom: 35 },
    { ...pair, data: names.slice(2, 4), bottom: 15 },
  ]
}
