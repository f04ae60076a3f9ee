import dayjs from 'dayjs'
import { yearText } from '@/components/chart/axes'
import { bars, barsAndLines, line } from '@/components/chart/barsAndLines'
import { singleBarColor } from '@/components/chart/colors'
import { tappedLabelColor } from '@/components/chart/labels'
import { legendOf } from '@/components/chart/legend'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { SevenDayProfit } from '@/services/endpoints/profit.records'
import { getYAxisValueArr } from '@/utils/convert'
import { fixed } from '@/utils/convert/values'

type Days = NonNullable<SevenDayProfit['stationPowerProfitTimeList']>

const labelOf = ({ time }: Days[number]) => (dayjs(time).isSame(dayjs(), 'day') ? '今日' : dayjs(time).format('MM-DD'))

/** One side of the chart: figures, unit and axis. From so many tens on it is counted in 万. */
function side(figures: readonly (number | null | undefined)[], originUnit: string, carry: number) {
  const { datas, ...axis } = getYAxisValueArr({
    originDatas: [{ originDataArr: figures.map((figure) => fixed(figure ?? undefined)) }],
    originUnit,
    changedUnit: `万${originUnit}`,
    carry,
  })
  return { ...axis, data: (datas[0]?.dataArr ?? []).map(({ value, unit }) => ({ value: String(value), unit })) }
}

/** What a station earned each day as a line, what it made as bars. */
export function getDayProfitOption(days: Days) {
  const { data: profit, ...profitAxis } = side(
    days.map(({ stationProfit }) => stationProfit),
    '元',
    4,
  )
  const { data: energy, ...energyAxis } = side(
    days.map(({ electricity }) => electricity),
    'kWh',
    3,
  )
  return {
    ...barsAndLines({
      columns: days.map(labelOf),
      columnLabel: { ...yearText, color: tappedLabelColor },
      left: { ...profitAxis, series: [line({ name: '收益', data: profit })] },
      right: { ...energyAxis, series: [bars({ name: '发电量', data: energy, color: singleBarColor })] },
    }),
    legend: legendOf([{ name: '收益', type: 'line' }, { name: '发电量' }]),
    tooltip: rowsTooltip({ heading: '{label}', notice: true, colon: '：' }),
  }
}
