import { verticalColor } from '@/components/chart/colors'
import { Colors } from '@/theme/colors'

const axisText = { color: Colors.txtHint, fontSize: 12 }
const EVERY_SIX_HOURS = 71

const dusk = {
  line: ['rgba(189, 71, 123, 1)', 'rgba(80, 80, 210, 1)'],
  area: ['rgba(247, 234, 240, 1)', 'rgba(253, 253, 254, 1)'],
  peak: { color: Colors.txtDark, fontSize: 14 },
} as const

interface PeakLook {
  /** From top to bottom. */
  line: readonly [string, string]
  area: readonly [string, string]
  peak: { color: string; fontSize: number }
}

/** One curve above a pale area, its highest point in a box. */
export function peakOption(powers: readonly number[], { line, area, peak: peakText }: PeakLook = dusk) {
  const values = powers.map((power) => power.toFixed(2))
  const peak = Math.max(0, ...powers).toFixed(2)
  return {
    grid: { top: 20, left: 60, right: 20, bottom: 25 },
    xAxis: {
      type: 'category',
      boundaryGap: false,
      data: powers.map((_, slot) => Math.floor(slot / 12)),
      axisLabel: { ...axisText, margin: 12, interval: EVERY_SIX_HOURS, formatter: '{value}h' },
      axisLine: { show: false },
      axisTick: { show: false },
    },
    yAxis: {
      type: 'value',
      axisLabel: { ...axisText, formatter: '{value}kW' },
      splitLine: { lineStyle: { type: 'dashed' } },
    },
    series: [
      {
        type: 'line',
        smooth: true,
        showSymbol: false,
        data: values,
        lineStyle: { width: 1, color: verticalColor(line) },
        areaStyle: { color: verticalColor(area) },
        markPoint: {
          // A day without power has no peak.
          data: Number(peak) > 0 ? [{ type: 'max' }] : [],
          symbol: 'rect',
          symbolSize: [10 * (peak.length + 2) + 8, 20],
          symbolOffset: [0, '-60%'],
          itemStyle: { color: Colors.white, borderColor: '#e0e0e0', borderWidth: 1 },
          label: { formatter: '  {c}kW  ', ...peakText, fontWeight: 'bold' },
        },
      },
    ],
  }
}
