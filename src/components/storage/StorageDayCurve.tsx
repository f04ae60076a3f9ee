import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { useLoad } from '@/hooks/useLoad'
import type { StorageDeviceCurve } from '@/services/endpoints/storage.records'
import type { Endpoint } from '@/services/endpoints/types'
import { entriesOf } from '@/utils/entriesOf'
import { getOption } from './powerCurveOption'
import { StoragePowerCurveCard } from './StoragePowerCurveCard'

interface Props {
  endpoint: Endpoint<StorageDeviceCurve>
  id: string | number
}

/** The power of a storage, or of one of its devices, on one day: at first today, for each of them anew. */
export function StorageDayCurve({ endpoint, id }: Props) {
  const [choice, setChoice] = useState<{ id: Props['id']; date: Date }>()
  const date = choice?.id === id ? choice.date : new Date()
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
    <StoragePowerCurveCard
      date={date}
      dateChange={(chosen) => setChoice({ id, date: chosen })}
      option={option}
      request={request}
      onRetry={load}
    />
  )
}
