import { plotWithin } from '@/components/chart/axes'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { rowsTooltip } from '@/components/chart/tooltip'
import { Colors } from '@/theme/colors'
import { widthRate } from '@/theme/scale'
import { EMPTY_AXIS } from '@/utils/convert/axis'
import { type PowerCurves, slotsOf } from './powerDay'

/** Every five minutes from 00:00 to 24:00. */
export const times = Array.from({ length: 289 }, (_, slot) => {
  const two = (number: number) => String(number).padStart(2, '0')
  return `${two(Math.floor(slot / 12))}:${two(5 * (slot % 12))}`
})

const EVERY_SIX_HOURS = 71

const curve = (name: string, color: string, width: number, data: readonly object[]) => ({
  name,
  type: 'line',
  data,
  showSymbol: false,
  itemStyle: { color },
  lineStyle: { width },
  emphasis: { lineStyle: { width: 1 } },
})

/** The power of a day beside what the sun allowed. The ratio only speaks in the tooltip. */
export function powerOption(curves: PowerCurves | undefined, date: string, ratioName: string) {
  const { actual, theoretical, ratio } = curves ? slotsOf(curves, date) : { actual: [], theoretical: [], ratio: [] }
  const inKilo = (power: number) => Number((power / 1000).toFixed(3))
  return {
    ...barsAndLines({
      columns: times,
      columnLabel: { interval: EVERY_SIX_HOURS },
      left: {
        unit: 'kW',
        ...(curves ? undefined : EMPTY_AXIS),
        series: [
          curve(
            '实际功率',
            '#C84773',
            1.5,
            actual.map((power) => ({ value: inKilo(power), unit: 'kW' })),
          ),
          curve(
            '理论功率',
            '#4E51D4',
            1,
            theoretical.map((power, slot) => ({
              value: inKilo(power),
              rows: [
                { value: inKilo(power), unit: 'kW' },
                { name: ratioName, value: 100 * (ratio[slot] ?? 0), unit: '%' },
              ],
            })),
          ),
        ],
      },
    }),
    grid: plotWithin({ top: 30, left: 4, right: 16, bottom: 35 }),
    legend: {
      bottom: 0,
      itemWidth: 14,
      itemHeight: 6,
      itemGap: 65,
      icon: 'roundRect',
      textStyle: { color: Colors.txtDesc, fontSize: 12 * widthRate },
    },
    tooltip: rowsTooltip({ heading: '{label}', notice: true, decimals: 2 }),
  }
}
