import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import type { ColorPair } from '@/components/chart/colors'
import { verticalColor } from '@/components/chart/colors'
import { pageFunction } from '@/components/chart/pageFunction'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { Atomic, Colors } from '@/theme/index'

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

interface Props {
  shares: readonly PeriodShare[]
  /** Below the ring. */
  children?: ReactNode
}

/** How a total splits over the periods of the day's prices: a ring, and a row for each. */
export function TouSplit({ shares, children }: Props) {
  const slices = useMemo(() => option(shares), [shares])
  return (
    <View style={styles.split}>
      <View style={styles.left}>
        {slices ? <Charts options={slices} notMerge style={styles.chart} /> : <View style={styles.empty} />}
        {children}
      </View>
      <View style={styles.rows}>
        {shares.map(({ label, colors, text, unit }) => (
          <View key={label} style={styles.row}>
            <LinearGradient colors={colors} style={styles.mark} />
            <Text numberOfLines={1} style={styles.label}>
              {label}
            </Text>
            <TextToast numberOfLines={1} style={styles.value}>
              {text}
            </TextToast>
            <Text style={styles.unit}> {unit}</Text>
          </View>
        ))}
      </View>
    </View>
  )
}

/** Nothing has no shares. */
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
        label: { fontSize: 10, formatter: pageFunction('sliceLabel') },
        labelLine: { length: 4, length2: 4, lineStyle: { color: '#DDDDDD' } },
        data: known.map(({ value, colors }) => ({ value, itemStyle: { color: verticalColor(colors) } })),
      },
    ],
  }
}

const styles = StyleSheet.create({
  split: { flexDirection: 'row', height: 150, paddingVertical: 8, borderRadius: 8, backgroundColor: '#F9F9F9' },
  left: { width: '45%', alignItems: 'center', justifyContent: 'center' },
  chart: { flex: 1, alignSelf: 'stretch' },
  empty: { width: 90, height: 90, borderRadius: 45, borderWidth: 18, borderColor: '#E8E9ED' },
  rows: { width: '55%', justifyContent: 'space-evenly' },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 8 },
  mark: { width: 10, height: 10, marginRight: 6, borderRadius: 2 },
  label: { fontSize: 12, lineHeight: 18, color: '#353535' },
  value: {
    ...Atomic.fontFamilyDIN,
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 18,
    fontWeight: 'bold',
    color: Colors.txtDark,
  },
  unit: { fontSize: 10, lineHeight: 18, color: '#353535' },
})
