import { plotWithin } from '@/components/chart/axes'
import { bars, barsAndLines } from '@/components/chart/barsAndLines'
import { scaleAxis } from '@/components/chart/scaleAxis'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { SevenDayProfit } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme/colors'
import { fixed } from '@/utils/convert/values'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

/** What a station earned each day up to yesterday, and the unit in which that is drawn. */
export function getSevenDaysOption(list: SevenDayProfit['stationPowerProfitTimeList']) {
  const days = entriesOf(list)
  const earned = days.map(({ stationProfit }) => fixed(stationProfit ?? undefined))
  const { points, unit, ...axis } = scaleAxis('元', earned)
  const data = (points[0] ?? []).map(({ value }) => ({
    value,
    rows: [{ value: value === MISSING ? value : `¥ ${value}`, unit }],
  }))
  const { itemStyle, ...series } = bars({ name: '收益', data })
  const option = {
    ...barsAndLines({
      columns: days.map(({ time }, index) => (index === days.length - 1 ? '昨日' : getMoment(time, 'MM.DD'))),
      left: {
        ...axis,
        series: [{ ...series, barWidth: 12, itemStyle: { borderRadius: [2, 2, 0, 0], color: Colors.blue } }],
      },
    }),
    grid: plotWithin({ top: 24, left: 0, right: 0, bottom: 8 }),
    tooltip: rowsTooltip({ nameless: true }),
  }
  return { unit, option }
}
