import dayjs from 'dayjs'
import { plotWithin } from '@/components/chart/axes'
import { bars, barsAndLines } from '@/components/chart/barsAndLines'
import { tappedLabelColor } from '@/components/chart/labels'
import { rowsTooltip } from '@/components/chart/tooltip'
import { Colors } from '@/theme/colors'
import { getYAxisValueArr } from '@/utils/convert'
import { s2n } from '@/utils/number'

export interface BarSeries {
  name: string
  data: readonly { value: number | string; time: string; unit: string }[]
  color: object
}

export function getBarOption(seriesData: readonly BarSeries[]) {
  const [first] = seriesData
  if (!first) return undefined
  const today = dayjs().format('MM-DD')
  const { datas, ...scale } = getYAxisValueArr({
    originDatas: seriesData.map(({ name, color, data }) => ({
      name,
      color,
      originDataArr: data.map(({ value }) => value),
    })),
    originUnit: 'kWh',
    changedUnit: '万kWh',
    carry: 4,
  })
  return {
    ...barsAndLines({
      columns: first.data.map(({ time }) => (time === today ? '今日' : time)),
      columnLabel: { color: tappedLabelColor },
      left: {
        ...scale,
        series: datas.map(({ name, color, dataArr }) =>
          bars({ name, color, data: dataArr.map(({ value, unit }) => ({ value: s2n(value), unit })) }),
        ),
      },
    }),
    grid: plotWithin({ top: 30, left: 8, right: 16, bottom: 44 }),
    legend: { bottom: 0, itemWidth: 7, itemHeight: 7, itemGap: 60, textStyle: { color: Colors.txtDesc, fontSize: 12 } },
    tooltip: rowsTooltip({ heading: '{label}', notice: true, decimals: 2 }),
  }
}
