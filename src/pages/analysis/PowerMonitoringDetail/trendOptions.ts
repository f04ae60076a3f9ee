import { plotWithin, yearText } from '@/components/chart/axes'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { isAlone } from '@/components/chart/isAlone'
import { tappedLabelColor } from '@/components/chart/labels'
import { pageFunction } from '@/components/chart/pageFunction'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { PfCurveData } from '@/services/endpoints/gates.records'
import { entriesOf } from '@/utils/entriesOf'
import { s2n } from '@/utils/number'

interface Trend {
  id: string
  name: string
  color: string
  dashed?: boolean
  /** One for each column; where it is undefined, the tooltip does not speak of it. */
  values: readonly (number | null | undefined)[]
}

const trend = ({ id, name, color, dashed, values }: Trend) => ({
  name: id,
  type: 'line',
  symbol: 'circle',
  symbolSize: 3,
  lineStyle: { width: 1.5, color, type: dashed ? [10, 6] : 'solid' },
  itemStyle: { color: 'transparent', opacity: 0 },
  emphasis: { itemStyle: { color, opacity: 1 }, lineStyle: { width: 1.5 } },
  data: values.map((value, index) => {
    const text = value?.toFixed(2)
    return {
      value: text ?? null,
      rows: value === undefined ? [] : [{ name, value: text, sample: { color, dashed } }],
      ...(isAlone(values, index) && { symbolSize: 5, itemStyle: { color, opacity: 1 } }),
    }
  }),
})

/** The power factor of a gate as it is, and as it would be if no inverter improved it. */
export function trendOptions(curve?: PfCurveData | null) {
  const points = entriesOf(curve?.pfList)
  const before = new Map(entriesOf(curve?.pfBeforeList).map(({ time, value }) => [time, s2n(value) ?? null]))
  const isDaily = points[0]?.time.split('-').length === 3
  // The labels of 31 days have no room beside each other.
  const label = isDaily ? pageFunction('timeLabel', 'DD', 2) : pageFunction('timeLabel', 'M月')
  const after = trend({
    id: 'pf',
    name: before.size ? '改善后' : '关口点',
    color: '#4E51D4',
    values: points.map(({ value }) => s2n(value) ?? null),
  })
  const unaided = trend({
    id: 'pfbefore',
    name: '改善前',
    color: '#C84773',
    dashed: true,
    values: points.map(({ time }) => before.get(time)),
  })
  return {
    ...barsAndLines({
      columns: points.map(({ time }) => time),
      columnLabel: { ...yearText, formatter: label, color: tappedLabelColor },
      left: { max: 1, interval: 0.2, series: [after, unaided] },
    }),
    grid: plotWithin({ top: 20, left: 0, right: 10, bottom: 10 }),
    tooltip: rowsTooltip({ heading: isDaily ? 'YYYY-MM-DD' : 'YYYY-MM', notice: true }),
  }
}
