import { pageFunction } from '@/components/chart/pageFunction'
import { emphasisSymbolIcon, lengendSelectedIcon, lengendUnselectedIcon, symbolIcon } from '@/components/chart/symbols'
import { chartDataUtils } from '@/utils/chartData'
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

const { gradient } = chartDataUtils
const grey = { color: '#BBC1CA', fontSize: 10 }

/** Bars on the left axis, lines on the right one. */
export function getOptions({ seriesData, selectedIndex, xAxisData, showLegend, selectedLengend }: ChartContent) {
  const bars = scaleGroup(seriesData.filter(({ type }) => type === 'bar'))
  const lines = scaleGroup(seriesData.filter(({ type }) => type === 'line'))
  return {
    grid: { top: 25, left: 15, right: 15, containLabel: true, height: 130 },
    legend: getLengend({ seriesData, showLegend, selectedLengend }),
    xAxis: [
      {
        type: 'category',
        data: xAxisData,
        show: true,
        axisLine: { show: false },
        axisTick: { show: false },
        axisLabel: { interval: 0, fontSize: 7.5, color: pageFunction('tappedLabelColor', '#824CAA', '#BBC1CA') },
      },
    ],
    yAxis: [
      {
        ...valueAxis(bars.unit, stackMax(bars.series) ?? bars.max, [0, 36, 0, 0]),
        splitLine: { lineStyle: { type: 'dashed', color: '#E6E6E6', width: 0.5 } },
      },
      { ...valueAxis(lines.unit, lines.max, [0, 0, 0, 26]), splitLine: { show: false } },
    ],
    series: [
      ...bars.series.map((series) => barSeries(series, bars.unit)),
      ...lines.series.map((series) => lineSeries(series, selectedIndex, lines.unit)),
      // Without an id, a curve takes the place of the former one of the same name.
    ].map((series, place) => ({ ...series, id: String(place) })),
    tooltip: { trigger: 'axis', confine: true, padding: 6, formatter: pageFunction('columnTooltip') },
  }
}

function valueAxis(name: string | undefined, highest: number, padding: number[]) {
  const max = roundAxisMax(highest)
  return {
    name,
    type: 'value',
    min: 0,
    max,
    interval: axisInterval(max),
    nameTextStyle: { ...grey, padding },
    axisLabel: grey,
  }
}

const barSeries = ({ name, stack, data, color, useSelfUnit }: ScaledSeries, groupUnit?: string) => ({
  name,
  stack,
  data: data.map(({ value, unit }) => ({ value, maxConvertedUnit: useSelfUnit ? unit : groupUnit })),
  type: 'bar',
  barWidth: 6,
  itemStyle: { borderRadius: 2, color: gradient(...color, { x: 1, y: 0, x2: 0, y2: 1 }) },
  emphasis: { itemStyle: { shadowBlur: 10, shadowColor: 'rgba(0,0,0,0.3)' } },
  yAxisIndex: 0,
})

const lineSeries = ({ name, data, color }: ScaledSeries, selectedIndex: number, groupUnit?: string) => ({
  name,
  data: data.map(({ value }, index) => ({
    value,
    maxConvertedUnit: groupUnit,
    symbol: index === selectedIndex ? emphasisSymbolIcon : symbolIcon,
    symbolSize: index === selectedIndex ? 12 : 10,
    symbolOffset: [0, 0],
  })),
  type: 'line',
  symbol: 'circle',
  symbolSize: 4,
  itemStyle: { color: gradient(...color, { x: 1, y: 0, x2: 0, y2: 0 }) },
  lineStyle: { width: 1 },
  emphasis: { lineStyle: { width: 1 } },
  yAxisIndex: 1,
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
    textStyle: { color: '#646566', fontSize: 12, backgroundColor: 'transparent' },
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
