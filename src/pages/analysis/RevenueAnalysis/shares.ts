import { type ColorPair, verticalColor } from '@/components/chart/colors'
import { pageFunction } from '@/components/chart/pageFunction'
import { widthRate } from '@/theme/scale'

export const periodColors = {
  red: ['#FF485B', '#F98C97'],
  yellow: ['#FFCE6D', '#FAAB0C'],
  blue: ['#57B3FE', '#255DFF'],
  teal: ['#45DCD4', '#1AC5B4'],
  violet: ['#5456DA', '#5456DA'],
} as const satisfies Record<string, ColorPair>

/** What belongs to one period of the day's prices. */
export interface PeriodShare {
  /** Stands before the figure. */
  label: string
  colors: ColorPair
  /** Decides how large the slice is. */
  value?: number
  text: string
  unit: string
}

/** A ring; none when there is nothing to split. */
export function option(shares: readonly PeriodShare[]) {
  const known = shares.filter(({ value = 0 }) => value > 0)
  if (!known.length) return undefined
  return {
    series: [
      {
        type: 'pie',
        silent: true,
        radius: ['32%', '52%'],
        avoidLabelOverlap: false,
        label: { fontSize: 10 * widthRate, formatter: pageFunction('sliceLabel') },
        labelLine: { length: 3, length2: 3, lineStyle: { color: '#DDDDDD' } },
        data: known.map(({ value, colors }) => ({ value, itemStyle: { color: verticalColor(colors) } })),
      },
    ],
  }
}
