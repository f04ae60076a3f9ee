import { plotWithin, yearText } from '@/components/chart/axes'
import { bars, barsAndLines } from '@/components/chart/barsAndLines'
import { lineColor, singleBarColor } from '@/components/chart/colors'
import { legendOf } from '@/components/chart/legend'
import { pageFunction } from '@/components/chart/pageFunction'
import { symbolIcon } from '@/components/chart/symbols'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { EfficiencyTrendPoint } from '@/services/endpoints/efficiency.records'
import { Colors } from '@/theme/colors'
import { getYAxisValueObj } from '@/utils/convert'
import { MISSING, withDecimals } from '@/utils/number'

interface Content {
  weeks: readonly EfficiencyTrendPoint[]
  /** The power of ten kWh up to which energy stays in kWh. */
  carry: number
}

const figureOf = (value: unknown) => (typeof value === 'number' && !Number.isNaN(value) ? value : undefined)

/** The energy of each week as bars, and as a line how much that was of what the sun gave. */
export function getOption({ weeks, carry }: Content) {
  const { unit, max, interval, dataArr } = getYAxisValueObj({
    originData: weeks.map(({ e }) => figureOf(e) || MISSING),
    originUnit: 'kWh',
    changedUnit: 'MWh',
    carry,
  })
  const energy = weeks.map(({ e }, week) => {
    const kWh = figureOf(e)
    const drawn = kWh === 0 ? 0 : Number(dataArr[week]?.value)
    return {
      value: kWh === undefined ? MISSING : drawn,
      rows: [{ name: '发电量', value: kWh?.toFixed(2), unit: 'kWh' }],
    }
  })
  const efficiency = weeks.map(({ pr }) => {
    const share = figureOf(pr)
    const value = withDecimals(share && 100 * share)
    return { value, rows: [{ name: 'PR值', value, unit: ' %' }] }
  })
  const energyBars = {
    ...bars({ name: '发电量', data: energy }),
    barWidth: 6,
    itemStyle: { borderRadius: [2, 2, 0, 0], color: singleBarColor },
    animation: false,
  }
  const efficiencyLine = {
    name: 'PR',
    type: 'line',
    data: efficiency,
    symbol: symbolIcon,
    symbolSize: 12,
    itemStyle: { color: lineColor },
    lineStyle: { width: 1.5 },
    emphasis: { lineStyle: { width: 1 } },
  }
  return {
    ...barsAndLines({
      columns: weeks.map(({ weekDates }) => String(weekDates ?? MISSING).replaceAll('-', '\n — \n')),
      columnLabel: { ...yearText, color: pageFunction('tappedLabelColor', '#824CAA', Colors.txtHint) },
      left: { unit, max, interval, series: [energyBars] },
      right: { unit: 'PR', max: 100, interval: 20, series: [efficiencyLine] },
    }),
    grid: plotWithin({ top: 30, left: 0, right: 0, bottom: 44 }),
    legend: legendOf([energyBars, efficiencyLine]),
    tooltip: rowsTooltip({ heading: '{label}', headingWeight: 'bold', notice: true, upwards: true }),
  }
}
