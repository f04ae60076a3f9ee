import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getOption } from '@/components/storage/powerCurveOption'
import { StoragePowerCurveCard } from '@/components/storage/StoragePowerCurveCard'
import { useLoad } from '@/hooks/useLoad'
import type { StorageDeviceCurve } from '@/services/endpoints/storage.records'
import type { Endpoint } from '@/services/endpoints/types'
import { token } from '@/theme/index'
import { entriesOf } from '@/utils/entriesOf'

interface Props {
  endpoint: Endpoint<StorageDeviceCurve>
  id: string | number
}

/** The power with which a device is charged and discharged over a day. */
export function StorageDeviceCurveCard({ endpoint, id }: Props) {
  const [date, setDate] = useState(() => new Date())
  const day = dayjs(date).format('YYYY/MM/DD')
  const [request, load] = useLoad(endpoint, { id, startTime: day, endTime: day })
  const answer = request.data?.data
  const option = useMemo(() => {
    const points = entriesOf(answer?.powerCurve)
    return (
      answer &&
      getOption({ chartData: points.map(({ value }) => value), xAxis: points.map(({ dateTime }) => dateTime) })
    )
  }, [answer])
  return (
    <View style={styles.card}>
      <StoragePowerCurveCard date={date} dateChange={setDate} option={option} request={request} onRetry={load} />
    </View>
  )
}

const styles = StyleSheet.create({ card: { marginTop: token.space.large } })
