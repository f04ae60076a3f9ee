import { plotWithin } from '@/components/chart/axes'
import { barsAndLines, line } from '@/components/chart/barsAndLines'
import { verticalColor } from '@/components/chart/colors'
import { tappedLabelColor } from '@/components/chart/labels'
import type { YearFigure } from '@/services/endpoints/calculation.records'
import { buildYearChartData } from './buildYearChartData'

/** The first year and each fifth one. */
const isDrawn = (_year: YearFigure, index: number) => index === 0 || (index + 1) % 5 === 0

const areaStyle = { color: verticalColor(['rgba(137, 76, 166, 0.2)', 'rgba(137, 76, 166, 0)']) }

/** A figure over the years as a line; `selected` is the tapped point. */
export function yearChartOption(years: readonly YearFigure[], unit: string, selected?: number) {
  const drawn = years.filter(isDrawn)
  const { name, realDatas, ...scale } = buildYearChartData(drawn, unit)
  return {
    ...barsAndLines({
      columns: drawn.map(({ dateTime }) => `第${dateTime}年`),
      columnLabel: { color: tappedLabelColor },
      left: { ...scale, series: [{ ...line({ name, data: realDatas, selected }), areaStyle }] },
    }),
    grid: plotWithin({ top: 32, left: 12, right: 12, bottom: 8 }),
  }
}
