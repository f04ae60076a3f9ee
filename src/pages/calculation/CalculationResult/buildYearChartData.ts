import type { YearFigure } from '@/services/endpoints/calculation.records'
import { fixed, getYAxisValueArr } from '@/utils/convert'
import { s2n } from '@/utils/number'

/** Scales the figures of some years for a chart: above 10 000 they are counted in ten thousands. */
export function buildYearChartData(points: readonly YearFigure[], unit: string) {
  const figures = points.map(({ value }) => s2n(value)).map((value) => value && Math.max(0, value))
  const { datas, ...axis } = getYAxisValueArr({
    originDatas: [{ originDataArr: figures }],
    originUnit: unit,
    changedUnit: `万${unit}`,
    carry: 3,
  })
  return {
    ...axis,
    name: unit === 'kwh' ? '年发电量' : '年收益',
    realDatas: datas.flatMap(({ dataArr }) => dataArr.map(({ value }) => ({ value: fixed(value), unit: axis.unit }))),
  }
}
