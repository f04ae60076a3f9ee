import { axisConverters } from '@/utils/convert/axis'

/** The axis reaches as high as the highest figure, whatever lies below 0. */
const { getYAxisValueArr } = axisConverters({ bySize: false })

type Value = number | string

/** One axis for several series. Above 10 000, or 100 000 元, their figures are counted in ten thousands. */
export function scaleAxis(unit: string, ...series: (readonly Value[])[]) {
  const { datas, max, interval, ...shown } = getYAxisValueArr({
    originDatas: series.map((originDataArr) => ({ originDataArr })),
    originUnit: unit,
    changedUnit: `万${unit}`,
    carry: unit === '元' ? 4 : 3,
  })
  const isFlat = !series.flat().some((value) => Number(value) > 0)
  return {
    unit: shown.unit,
    // An axis needs a height, also when there is nothing to show.
    ...(isFlat ? { max: 1, interval: 0.2 } : { max, interval }),
    points: datas.map(({ dataArr }) => dataArr.map(({ value }) => ({ value: value as Value, unit: shown.unit }))),
  }
}
