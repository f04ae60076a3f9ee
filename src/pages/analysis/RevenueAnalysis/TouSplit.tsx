import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { Atomic, Colors } from '@/theme/index'
import { option, type PeriodShare } from './shares'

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

const styles = StyleSheet.create({
  split: { flexDirection: 'row', height: 150, paddingVertical: 8, borderRadius: 8, backgroundColor: '#F9F9F9' },
  left: { width: '44%', alignItems: 'center', justifyContent: 'center' },
  chart: { flex: 1, alignSelf: 'stretch' },
  empty: { width: 90, height: 90, borderRadius: 45, borderWidth: 18, borderColor: '#E8E9ED' },
  rows: { width: '56%', justifyContent: 'space-evenly' },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 8 },
  mark: { width: 10, height: 10, marginRight: 6, borderRadius: 2 },
  label: { fontSize: 11, lineHeight: 18, color: '#353535' },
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
