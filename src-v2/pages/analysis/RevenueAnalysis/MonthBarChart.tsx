import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import { Empty } from '@/components/page/Empty'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { getMonthBars } from './getMonthBars'
import type { Month, Subject } from './subjects'

interface Props {
  months?: readonly Month[]
  subject: Subject
  loading: boolean
}

/** The months beside each other. */
export function MonthBarChart({ months, subject, loading }: Props) {
  const { unit, option } = useMemo(() => getMonthBars(months ?? [], subject), [months, subject])
  return (
    <>
      <Text style={styles.unit}>单位：{unit}</Text>
      <View style={styles.chart}>
        {!months && loading && <LoadingIcon type="lottie" theme="tint" style={styles.loading} />}
        {months?.length === 0 && <Empty />}
        {months && months.length > 0 && <Charts options={option} height={HEIGHT} />}
      </View>
    </>
  )
}

const HEIGHT = 320

const styles = StyleSheet.create({
  unit: { fontSize: 12, lineHeight: 18, textAlign: 'right', color: Colors.txtDesc },
  chart: { height: HEIGHT, justifyContent: 'center' },
  loading: { alignSelf: 'center' },
})
