import { plotWithin } from '@/components/chart/axes'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { singleBarColor, verticalColor } from '@/components/chart/colors'
import { isAlone } from '@/components/chart/isAlone'
import { dot, emphasisDot } from '@/components/chart/symbols'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { DailyCurvePoint, DailyCurveType } from '@/services/endpoints/dailyCurves.records'
import { Colors } from '@/theme/colors'
import { getYAxisValueArr } from '@/utils/convert'
import { fixed } from '@/utils/convert/values'
import { getMoment } from '@/utils/dates'

interface Content {
  points: readonly DailyCurvePoint[]
  kind: DailyCurveType
  name: string
  /** The place of the marked day. */
  selected?: number
}

const emphasis = { itemStyle: { shadowBlur: 10, shadowColor: 'rgba(0,0,0,0.3)' } }

/** In 万 above 100 000. */
function scale(figures: readonly string[], unit: string) {
  const { datas, ...axis } = getYAxisValueArr({
    originDatas: [{ originDataArr: figures }],
    originUnit: unit,
    changedUnit: `万${unit}`,
    carry: 4,
  })
  return { ...axis, figures: (datas[0]?.dataArr ?? []).map(({ value }) => String(value)) }
}

const sides = {
  profit: (figures: readonly string[]) => scale(figures, '元'),
  elec: (figures: readonly string[]) => scale(figures, 'kWh'),
  selfUse: (figures: readonly string[]) => ({ figures, unit: '%', max: 100, interval: 20 }),
}

const lineLooks = {
  profit: { color: '#C84773', area: verticalColor(['rgba(198, 71, 117, 0.2)', 'rgba(77, 81, 213, 0)']) },
  selfUse: { color: '#4E51D4', area: verticalColor(['rgba(85, 80, 207, 0.2)', 'rgba(77, 81, 213, 0.05)']) },
}

/** Energy as bars; profit and self-use as a line with a mark at the chosen day. */
export function getOption({ points, kind, name, selected }: Content) {
  const values = points.map(({ value }) => value)
  const { figures, unit, ...axis } = sides[kind](values.map((value) => fixed(value ?? undefined)))
  const data = figures.map((value) => ({ value, unit }))

  function series() {
    if (kind === 'elec') {
      const itemStyle = { borderRadius: [2, 2, 0, 0], color: singleBarColor }
      // The bars of a year have less room.
      return { name, type: 'bar', barMaxWidth: 5, itemStyle, emphasis, data }
    }
    const { color, area } = lineLooks[kind]
    const mark = (index: number) => {
      if (index === selected) return { symbol: emphasisDot(color), symbolSize: 24, symbolOffset: [0, 2] }
      return isAlone(values, index) ? { symbol: dot(color), symbolSize: 8 } : { symbol: 'none' }
    }
    return {
      name,
      type: 'line',
      showAllSymbol: true,
      lineStyle: { width: 1.5, color },
      itemStyle: { color },
      areaStyle: { color: area },
      emphasis,
      data: data.map((point, index) => ({ ...point, ...mark(index) })),
    }
  }

  return {
    ...barsAndLines({
      columns: points.map(({ dateTime }) => getMoment(dateTime, 'MM/DD')),
      columnLabel: { interval: 'auto', margin: 12, color: Colors.txtHint },
      left: { ...axis, unit, series: [series()] },
    }),
    grid: plotWithin({ top: 40, left: 10, right: 20, bottom: 30 }),
    dataZoom: [{ type: 'inside' }],
    tooltip: rowsTooltip({ heading: '{label}' }),
  }
}
