import { axisText, plotWithin } from '@/components/chart/axes'
import { barsAndLines } from '@/components/chart/barsAndLines'
import { pageFunction } from '@/components/chart/pageFunction'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { BatteryAnalysis } from '@/services/endpoints/storage.records'
import { Colors } from '@/theme/colors'
import { widthRate } from '@/theme/scale'
import { chartDataUtils } from '@/utils/chartData'
import { MISSING, s2n } from '@/utils/number'

export type BatterySpread = NonNullable<BatteryAnalysis['bmsDataList']>[number]

/** More of them are easier to compare around a centre. */
const MOST_IN_A_LINE = 4

/** Around a centre: more names would lie over each other. */
const MOST_NAMES = { short: 12, long: 8 }

export const getClusterOption = (clusters: readonly BatterySpread[]) =>
  clusters.length > MOST_IN_A_LINE ? radar(clusters) : lines(clusters)

const legend = {
  bottom: 0,
  icon: 'rect',
  itemWidth: 20,
  itemHeight: 2,
  textStyle: { color: Colors.txtDesc, fontSize: 12 },
  data: ['电压', '温度'],
}

const cut = (name?: string | null) => (name && name.length > 8 ? `${name.slice(0, 8)}...` : (name ?? MISSING))

/** Too long for the room beside a radar. Latin letters and digits are half as wide as Chinese signs. */
const isLong = (name: string) => name.replace(/[ -~]{2}/g, '-').length > 5

function lines(clusters: readonly BatterySpread[]) {
  const side = (name: string, unit: string, color: string, read: (cluster: BatterySpread) => unknown) => ({
    unit,
    series: [
      {
        name,
        type: 'line',
        showSymbol: false,
        symbol: 'circle',
        itemStyle: { color },
        lineStyle: { width: 1.5 },
        data: clusters.map((cluster) => ({ value: s2n(read(cluster)), unit })),
      },
    ],
    axis: { min: null, scale: true },
  })
  return {
    ...barsAndLines({
      columns: clusters.map(({ name }) => cut(name)),
      // As wide as one of four columns.
      columnLabel: { width: 5.4 * axisText.fontSize, overflow: 'break' },
      left: side('电压', 'mV', '#6283F0', (cluster) => cluster.voltage?.value),
      right: side('温度', '°C', '#27B9AA', (cluster) => cluster.temperature?.value),
    }),
    grid: plotWithin({ top: 30, left: 0, right: 0, bottom: 30 }),
    legend,
    tooltip: rowsTooltip({ heading: '{label}', decimals: 2, hidesZero: true }),
  }
}

const radarMeasures = [
  {
    name: '电压',
    unit: 'mV',
    color: 'rgba(59, 101, 238, 1)',
    read: ({ voltage }: BatterySpread) => s2n(voltage?.value),
  },
  {
    name: '温度',
    unit: '℃',
    color: 'rgba(42, 218, 147, 1)',
    read: ({ temperature }: BatterySpread) => s2n(temperature?.value),
  },
]

function radar(clusters: readonly BatterySpread[]) {
  const figures = radarMeasures.flatMap(({ read }) => clusters.map((cluster) => read(cluster) ?? 0))
  const max = Math.max(...figures) || 1
  const shapes = radarMeasures.map(({ name, color, read }) => ({
    name,
    type: 'radar',
    z: 1,
    symbol: 'none',
    silent: true,
    itemStyle: { color },
    lineStyle: { width: 1 },
    areaStyle: { opacity: 0.2 },
    data: [{ value: clusters.map((cluster) => read(cluster) ?? null) }],
  }))
  // Nobody hits a corner with a finger: an invisible beam along each axis tells of its cluster.
  const beams = clusters.map((cluster, place) => ({
    type: 'radar',
    z: 2,
    symbol: 'none',
    lineStyle: { width: 24, color: 'transparent' },
    emphasis: { lineStyle: { width: 24, color: 'transparent' } },
    tooltip: { formatter: pageFunction('itemTooltip', cluster.name ?? MISSING, rowsOf(cluster)) },
    data: [{ value: clusters.map((_, other) => (other === place ? max : null)) }],
  }))
  return {
    radar: {
      center: ['50%', '45%'],
      radius: 70,
      splitNumber: 4,
      indicator: namesAround(clusters).map((name) => ({ name, max })),
      axisName: { ...axisText, fontSize: 12 * Math.min(1, widthRate), color: Colors.txtLight, padding: -10 },
      axisLine: { lineStyle: { color: 'rgba(171, 185, 215, 0.2)' } },
      splitLine: { show: false },
      splitArea: { areaStyle: { color: [0.24, 0.18, 0.12, 0.06].map(ring) } },
    },
    series: [...shapes, ...beams],
    legend,
    tooltip: { trigger: 'item', padding: 0, borderWidth: 0, confine: true },
  }
}

/** Those that have room. Above and below the centre that is one line, at its sides two. */
function namesAround(clusters: readonly BatterySpread[]) {
  const names = clusters.map(({ name }) => cut(name))
  const step = Math.ceil(names.length / (names.some(isLong) ? MOST_NAMES.long : MOST_NAMES.short))
  return names.map((name, place) => {
    if (place % step > 0 || place + step > names.length) return ''
    const isAtSide = Math.abs(Math.sin((2 * Math.PI * place) / names.length)) > 0.4
    return isAtSide && isLong(name) ? `${name.slice(0, 5)}\n${name.slice(5)}` : name
  })
}

const ring = (opacity: number) =>
  chartDataUtils.gradient(`rgba(96, 59, 238, ${opacity})`, `rgba(29, 156, 231, ${opacity})`, {
    x: 0,
    y: 1,
    x2: 1,
    y2: 0,
  })

const rowsOf = (cluster: BatterySpread) =>
  radarMeasures.map(({ name, unit, read }) => ({ name, value: (read(cluster) || undefined)?.toFixed(2), unit }))
