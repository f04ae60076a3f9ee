import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import { abnormalOption } from '@/components/chart/rings'

interface Props {
  overdue: number
  total: number
}

/** How many of the tasks are overdue. */
export function OverdueRing({ overdue, total }: Props) {
  const option = useMemo(() => abnormalOption(overdue, total), [overdue, total])
  return (
    <View style={styles.ring}>
      <Charts options={option} style={styles.chart} />
    </View>
  )
}

const styles = StyleSheet.create({
  // Stands there before the chart does, and leaves every tap to the card.
  ring: { width: 52, height: 52, borderRadius: 26, borderWidth: 4, borderColor: '#EEF2FB', pointerEvents: 'none' },
  chart: { width: 52, height: 52, margin: -4 },
})
