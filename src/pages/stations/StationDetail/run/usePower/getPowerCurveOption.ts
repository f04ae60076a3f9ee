import dayjs from 'dayjs'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { verticalColor } from '@/components/chart/colors'
import { dot } from '@/components/chart/symbols'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { ParkPowerCurveData } from '@/services/endpoints/monitoring.records'
import { widthRate } from '@/theme/scale'
import { ChartData, getChartDataConvert } from '@/utils/chartData'
import { periodAt } from './tariffPeriods'

/** In the order in which they are drawn. */
const metrics = [
  { name: '市电用电功率', source: 'epPowerCurveInfo', color: '#C84773', pale: 'rgba(200, 71, 115, 0.5)' },
  { name: '光伏发电功率', source: 'generatePowerCurveInfo', color: '#4E51D4', pale: 'rgba(78, 81, 212, 0.5)' },
  { name: '储能放电功率', source: 'storagePowerInfo', color: '#F7CD54', pale: 'rgba(247, 205, 84, 0.5)' },
  { name: '园区总负荷', source: 'loadPowerCurveInfo', color: '#23B8A9', pale: 'rgba(35, 184, 169, 0.5)', dashed: true },
] as const

const EVERY_FOUR_HOURS = 47

/** Room of the plot beside it and below it, where the strip of the day's prices lies. */
export const plot = { left: 34, right: 14, bottom: 64 }

/** The four powers of a park from midnight to midnight, every five minutes. */
export function getPowerCurveOption(data: ParkPowerCurveData = {}) {
  const midnight = dayjs().startOf('day')
  const end = midnight.add(1, 'day')
  const names = { timeList: 'times', time: 'dateTime', value: 'value' }
  const [from, to] = [midnight, end].map((time) => time.format('YYYY-MM-DD HH:mm:ss'))
  const grid = new ChartData(5, from, to, 'min', names, true, true)
  for (const { source } of metrics)
    grid.addData({ [source]: (data[source]?.curves ?? []).map(({ dateTime, value }) => ({ dateTime, value })) })

  const { times = [] } = grid.data
  const { seriesDatas, ...scale } = getChartDataConvert(
    metrics.map((metric) => ({
      ...metric,
      data: times.map((_, slot) => ({
        dateTime: '',
        // A missing curve is no curve of zeros.
        value: data[metric.source]?.curves?.length ? grid.data[metric.source]?.[slot] : undefined,
      })),
    })),
    'w',
  )
  const periods = times.map((time) => periodAt(data.pricePeriodList ?? [], time))
  return {
    ...barsAndLines({
      columns: times.map((time) => (time === end.valueOf() ? '24:00' : dayjs(time).format('HH:mm'))),
      columnLabel: { interval: EVERY_FOUR_HOURS },
      left: {
        ...scale,
        series: seriesDatas.map(({ name, color, pale, data: points, ...metric }, place) => ({
          name,
          type: 'line',
          symbol: dot(color),
          symbolSize: 8,
          itemStyle: { color },
          lineStyle: { width: 1, type: 'dashed' in metric ? 'dashed' : 'solid' },
          areaStyle: { color: verticalColor([pale, 'rgba(255, 255, 255, 0)']) },
          data: points.map(({ value }, slot) => ({
            value,
            unit: scale.unit,
            aside: place === 0 ? (periods[slot] ?? '--') : undefined,
          })),
        })),
      },
    }),
    grid: { top: '10%', ...plot },
    tooltip: rowsTooltip({ heading: '{label}', colon: '：' }),
    legend: [
      { ...legend, left: '8%', data: legendOf(metrics[0], metrics[2]) },
      { ...legend, left: '55%', data: legendOf(metrics[1], metrics[3]) },
    ],
  }
}

const legend = {
  orient: 'vertical',
  bottom: 0,
  itemWidth: 10,
  itemHeight: 10,
  itemGap: 6,
  textStyle: { color: '#969799', fontSize: 12 * widthRate },
}

const legendOf = (...shown: readonly (typeof metrics)[number][]) =>
  shown.map(({ name, color }) => ({ name, icon: dot(color) }))
