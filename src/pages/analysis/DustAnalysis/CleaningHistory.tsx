import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { RetryButton } from '@/components/page/RetryButton'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useConvert } from '@/hooks/useConvert'
import type { CleanHistoryRecord } from '@/services/endpoints/cleaning.records'
import type { RequestState } from '@/services/useRequest'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'

interface Props {
  request: RequestState<{ dataList?: CleanHistoryRecord[] }>
  onRetry: () => void
}

/** The cleanings of a station along a line, the latest first. */
export function CleaningHistory({ request: { data, loading, error }, onRetry }: Props) {
  const records = entriesOf(data?.data?.dataList)
  const failed = !data && !loading && error !== undefined
  if (!failed && records.length === 0) return null
  return (
    <Card titleMask title="历史清洗记录">
      {failed && <RetryButton onPress={onRetry} style={styles.retry} />}
      {records.map((record, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may be of the same day
        <Cleaning key={index} record={record} isFirst={index === 0} isLast={index === records.length - 1} />
      ))}
    </Card>
  )
}

interface CleaningProps {
  record: CleanHistoryRecord
  isFirst: boolean
  isLast: boolean
}

function Cleaning({ record: { startDate, endDate, cleanTotalBenefit }, isFirst, isLast }: CleaningProps) {
  const [amount, unit] = useConvert().cnyConvert(cleanTotalBenefit)
  const start = getMoment(startDate, 'YYYY/MM/DD')
  return (
    <View style={styles.cleaning}>
      <View style={styles.track}>
        {!isLast && <LinearGradient colors={ramp} style={styles.line} />}
        <LinearGradient colors={ramp} style={isFirst ? styles.latest : styles.dot} />
      </View>
      <View style={[styles.record, !isLast && styles.divided]}>
        <Text style={styles.date}>{startDate === endDate ? start : `${start}~${getMoment(endDate, 'MM/DD')}`}</Text>
        <Text style={styles.unit}>挽回损失约</Text>
        <TextNumberToast style={styles.amount}>{amount}</TextNumberToast>
        <Text style={styles.unit}>{unit}</Text>
      </View>
    </View>
  )
}

const ramp = ['#C84773', '#4D51D5'] as const
const HEIGHT = 40

const styles = StyleSheet.create({
  retry: { alignSelf: 'center', marginVertical: 12 },
  cleaning: { flexDirection: 'row' },
  track: { width: 5, marginRight: 10, alignItems: 'center', justifyContent: 'center' },
  latest: { width: 5, height: 5, borderRadius: 2.5 },
  dot: { width: 3, height: 3, borderRadius: 1.5, opacity: 0.5 },
  // Reaches to the next mark.
  line: { position: 'absolute', top: HEIGHT / 2 + 2, width: 1, height: HEIGHT - 3, opacity: 0.2 },
  record: { flex: 1, flexDirection: 'row', alignItems: 'center', height: HEIGHT, gap: 4 },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.borderLight },
  date: { marginRight: 'auto', fontSize: 12, color: Colors.txtDark },
  amount: { marginLeft: 4, fontSize: 16, fontWeight: 'bold', color: Colors.txtDark },
  unit: { fontSize: 12, color: Colors.txtLight },
})
