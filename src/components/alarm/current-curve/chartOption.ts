import dayjs from 'dayjs'
import { axisText, plotWithin } from '@/components/chart/axes'
import { pageFunction } from '@/components/chart/pageFunction'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { TagCurveData } from '@/services/endpoints/messages.records'
import { chartDataUtils } from '@/utils/chartData'
import { entriesOf } from '@/utils/entriesOf'
import { getXAxis } from './getXAxis'

const { gradient } = chartDataUtils

export interface CurveChartData {
  /** Moments written "YYYY-MM-DD HH:mm". */
  xAxis: string[]
  series: { unit?: string; data: { value: number; unit?: string }[] }[]
}

export function toChartData({ sectionDate, minuteIntervalsNumber, curveTagInfos }: TagCurveData): CurveChartData {
  // The end of the section belongs to the next one.
  const endDateTime = dayjs(sectionDate.endDateTime).subtract(1, 'ms').format('YYYY-MM-DD HH:mm:ss')
  return {
    xAxis: getXAxis({ ...sectionDate, endDateTime }, minuteIntervalsNumber),
    series: entriesOf(curveTagInfos).map(({ unitCode, values }) => ({
      unit: unitCode,
      data: entriesOf(values).map(({ value }) => ({ value: value ?? 0, unit: unitCode })),
    })),
  }
}

export const chartOption = ({ xAxis, series }: CurveChartData) => ({
  tooltip: rowsTooltip({ heading: 'MM月DD日 HH:mm', decimals: 2 }),
  legend: { show: false },
  grid: plotWithin({ top: '12%', left: 12, right: 12, bottom: 0 }),
  xAxis: [
    {
      type: 'category',
      data: xAxis,
      axisLine: { show: false },
      axisTick: { show: false },
      axisLabel: { ...axisText, formatter: pageFunction('timeLabel', 'MM-DD HH:mm') },
    },
  ],
  yAxis: series.map(({ unit }) => ({
    type: 'value',
    name: unit,
    nameGap: 10,
    nameTextStyle: { ...axisText, padding: [0, 22, 0, 0] },
    splitLine: { lineStyle: { type: 'dashed', color: '#DEDEE2', width: 0.5 } },
    axisLabel: { ...axisText, formatter: '{value}' },
  })),
  series: series.map(({ data }) => ({
    type: 'line',
    name: '电流',
    smooth: true,
    showSymbol: false,
    lineStyle: { width: 1.5 },
    itemStyle: { color: gradient('#C74774', '#4F51D4', { x: 1, y: 0, x2: 0, y2: 0 }) },
    areaStyle: { color: gradient('rgba(238,10,10,0)', 'rgba(137, 76, 166, 0.1)', { x: 0, y: 1, x2: 0, y2: 0 }) },
    data,
  })),
})
