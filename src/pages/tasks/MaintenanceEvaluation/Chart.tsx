import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import { Text } from '@/components/text/Text'
import type { DeviceCurveData } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { pointsOrToday, powerCurveOptions } from './powerCurveOptions'

/** What a device gave before, during and after its repair. */
export function Chart({ timeValueList, keyNodeList }: DeviceCurveData) {
  const options = useMemo(
    () => powerCurveOptions(pointsOrToday(entriesOf(timeValueList)), entriesOf(keyNodeList)),
    [timeValueList, keyNodeList],
  )
  return (
    <View style={styles.block}>
      <Text style={styles.title}>功率曲线</Text>
      <Charts options={options} windowMountVar="windowVariable" style={styles.chart} />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginTop: 16 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  chart: { width: '100%', height: 180 },
})
