import { axisText, plotWithin, yearText } from '@/components/chart/axes'
import { barsAndLines, line } from '@/components/chart/barsAndLines'
import { lineColor, verticalColor } from '@/components/chart/colors'
import { axisLabelFormatterEnum } from '@/components/chart/labels'
import { pageFunction } from '@/components/chart/pageFunction'
import { dot, symbolIcon } from '@/components/chart/symbols'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { SelfUseRatioPoint } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme/colors'
import { shareOf } from '@/utils/number'

const looks = {
  blue: {
    color: { color: Colors.blue },
    symbol: dot(Colors.blue),
    area: verticalColor(['rgba(214, 230, 248, 1)', 'rgba(253, 253, 254, 1)']),
  },
  dusk: {
    color: { color: lineColor },
    symbol: symbolIcon,
    area: verticalColor(['rgba(137, 76, 166, 0.1)', 'rgba(137, 76, 166, 0)']),
  },
}

export type TrendLook = keyof typeof looks

/** The self-use rate by month. A rate above 100 % is drawn at the end of the axis and told as it is. */
export function getSelfUseTrendOption(months: readonly SelfUseRatioPoint[], name: string, look: TrendLook) {
  const { color, symbol, area } = looks[look]
  const data = months.map(({ value }) => ({
    value: 100 * shareOf(value, 100),
    rows: [{ value: value && Math.max(0, value), unit: '%' }],
  }))
  const { data: points, ...series } = line({ name, data })
  return {
    ...barsAndLines({
      columns: months.map(({ dateTime }) => dateTime),
      columnLabel: { ...yearText, formatter: axisLabelFormatterEnum.month },
      left: {
        max: 100,
        interval: 12.5,
        axis: { axisLabel: { ...axisText, formatter: pageFunction('percentLabel', 25) } },
        series: [
          {
            ...series,
            data: points.map((point) => ({ ...point, symbol })),
            itemStyle: color,
            areaStyle: { color: area },
          },
        ],
      },
    }),
    grid: plotWithin({ top: 12, left: 0, right: 8, bottom: 8 }),
    tooltip: rowsTooltip({ decimals: 2 }),
  }
}
