import dayjs from 'dayjs'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { verticalColor } from '@/components/chart/colors'
import { pairedLegend } from '@/components/chart/legend'
import { dot } from '@/components/chart/symbols'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { ParkPowerCurveData } from '@/services/endpoints/monitoring.records'
import { ChartData, getChartDataConvert } from '@/utils/chartData'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { pricedHours } from './tariffPeriods'

/** In the order in which they are drawn. */
const metrics = [
  { name: '市电用电功率', source: 'epPowerCurveInfo', color: '#C84773', pale: 'rgba(200, 71, 115, 0.5)' },
  { name: '光伏发电功率', source: 'generatePowerCurveInfo', color: '#4E51D4', pale: 'rgba(78, 81, 212, 0.5)' },
  { name: '储能放电功率', source: 'storagePowerInfo', color: '#F7CD54', pale: 'rgba(247, 205, 84, 0.5)' },
  { name: '园区总负荷', source: 'loadPowerCurveInfo', color: '#23B8A9', pale: 'rgba(35, 184, 169, 0.5)', dashed: true },
] as const

const EVERY_FOUR_HOURS = 47

/** Room of the plot beside it and below it, where the strip of the day's prices lies. */
export const plot = { left: 34, right: 14, bottom: 76 }

/** The four powers of a park from midnight to midnight, every five minutes. */
export function getPowerCurveOption(data: ParkPowerCurveData = {}) {
  const midnight = dayjs().startOf('day')
  const end = midnight.add(1, 'day')
  const names = { timeList: 'times', time: 'dateTime', value: 'value' }
  const [from, to] = [midnight, end].map((time) => time.format('YYYY-MM-DD HH:mm:ss'))
  const grid = new ChartData(5, from, to, 'min', names, true, true)
  for (const { source } of metrics) {
    const points = entriesOf(data[source]?.curves).map((point) => ({ ...point }))
    // A missing curve is no curve of zeros.
    if (points.length) grid.addData({ [source]: points })
  }

  const { times = [] } = grid.data
  const { seriesDatas, ...scale } = getChartDataConvert(
    metrics.map((metric) => ({
      ...metric,
      data: times.map((_, slot) => ({ dateTime: '', value: grid.data[metric.source]?.[slot] })),
    })),
    'w',
  )
  const hours = pricedHours(data.pricePeriodList)
  const priceAt = (time = 0) => hours.find(({ from, to }) => from.valueOf() <= time && time <= to.valueOf())?.name
  return {
    ...barsAndLines({
      columns: times.map((time) => (time === end.valueOf() ? '24:00' : dayjs(time).format('HH:mm'))),
      columnLabel: { interval: EVERY_FOUR_HOURS },
      left: {
        ...scale,
        series: seriesDatas.map(({ name, color, pale, data: points, ...metric }) => ({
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
            aside: priceAt(times[slot]) ?? MISSING,
          })),
        })),
      },
    }),
    grid: { top: '10%', ...plot },
    tooltip: rowsTooltip({ heading: '{label}', colon: '：' }),
    legend: pairedLegend(metrics.map(({ name, color }) => ({ name, icon: dot(color) }))),
  }
}
