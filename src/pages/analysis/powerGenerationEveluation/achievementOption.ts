import dayjs from 'dayjs'
import { axisText, plotWithin } from '@/components/chart/axes'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { horizontalColor, verticalColor } from '@/components/chart/colors'
import { symbolIcon } from '@/components/chart/symbols'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { GuaranteePoint } from '@/services/endpoints/guarantee.records'
import { Colors } from '@/theme/colors'
import { getYAxisValueArr } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING, s2n } from '@/utils/number'
import { energyPair } from './progress'
import { slide } from './slide'

const FORMAT = 'YYYY-MM'

/** From so many kWh on a month is counted in 万kWh. */
const MANY = 1e5

/** Stand there before the first month has been counted. */
const monthsUntilNow = () =>
  Array.from({ length: dayjs().month() + 1 }, (_, index) => ({
    month: dayjs().month(index).format(FORMAT),
    percent: 0,
    row: { value: MISSING, unit: 'kWh' },
  }))

function monthOf({ month, actualE, guaranteeE }: GuaranteePoint) {
  const { actual, guaranteed, unit } = energyPair(actualE ?? 0, guaranteeE, MANY)
  const share = (100 * (s2n(actualE) ?? 0)) / (s2n(guaranteeE) ?? 0)
  return {
    month: dayjs(month).format(FORMAT),
    // Without a guarantee there is nothing to achieve.
    percent: Number.isFinite(share) ? Number(share.toFixed(2)) : null,
    row: { value: `${actual}/${guaranteed}`, unit },
  }
}

/** How much of its guarantee each month has reached. */
export function achievementOption(currentPeriod?: readonly GuaranteePoint[] | null) {
  const known = entriesOf(currentPeriod).map(monthOf)
  const months = known.length > 0 ? known : monthsUntilNow()
  const percents = months.map(({ percent }) => percent)
  const { max, interval } = getYAxisValueArr({
    originDatas: [{ originDataArr: percents }],
    originUnit: '%',
    changedUnit: '%',
    carry: Number.POSITIVE_INFINITY,
  })
  const present = months.findLastIndex(({ month }) => month <= dayjs().format(FORMAT))
  return {
    ...barsAndLines({
      columns: months.map(({ month }) => month),
      left: {
        unit: '%',
        ...(max < 100 ? { max: 100, interval: 20 } : { max, interval }),
        series: [
          {
            name: '考核达标发电量',
            type: 'line',
            smooth: true,
            smoothMonotone: 'x',
            symbol: symbolIcon,
            symbolSize: 8,
            lineStyle: { width: 1, color: horizontalColor(['#4D51D5', '#C74775']) },
            areaStyle: { color: verticalColor(['rgba(180, 73, 132, 0.4)', 'rgba(106, 79, 190, 0)']) },
            label: {
              show: true,
              position: 'top',
              fontSize: axisText.fontSize,
              color: '#824CAA',
              // Keeps the curve out of the figure.
              textBorderColor: Colors.white,
              textBorderWidth: 3,
              formatter: '{c}%',
            },
            data: months.map(({ percent, row }) => ({ value: percent, rows: [{ name: '已发', ...row }] })),
          },
        ],
      },
    }),
    grid: plotWithin({ top: '14%', left: 0, right: 0, bottom: '12%' }),
    // The present month is the fourth from the left.
    dataZoom: slide(months.length, 6, present - 3),
    tooltip: rowsTooltip({ notice: true }),
  }
}
