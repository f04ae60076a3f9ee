import dayjs from 'dayjs'
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { LoadFrame } from '@/components/page/LoadFrame'
import { ChargeDischargeBars } from '@/components/storage/ChargeDischargeBars'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'

/** What a storage took in and gave on the last seven days. */
export function DailyChargeDischargeCard({ id }: { id: string }) {
  const today = dayjs()
  const [request, load] = useLoad(useApi().storageMonitor.electricity, {
    id,
    startTime: today.subtract(6, 'day').format('YYYY/MM/DD'),
    endTime: today.format('YYYY/MM/DD'),
    timeType: 'day',
  })
  const answer = request.data?.data
  const days = useMemo(
    () =>
      entriesOf(answer?.electricityList).map(({ dateTime, ep, e }) => ({
        time: dayjs(dateTime).format('MM-DD'),
        charging: ep?.value,
        disCharging: e?.value,
      })),
    [answer],
  )
  return (
    <Card titleMask title="日储能充放电量" style={styles.card} contentStyle={styles.content}>
      <LoadFrame request={request} onRetry={load}>
        <ChargeDischargeBars chartData={days} />
      </LoadFrame>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'visible' },
  content: { marginRight: -11, marginBottom: -6 },
})
