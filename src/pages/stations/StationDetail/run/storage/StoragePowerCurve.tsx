import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { getOption } from '@/components/storage/powerCurveOption'
import { StoragePowerCurveCard } from '@/components/storage/StoragePowerCurveCard'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'

/** The power of a storage on one day: at first today, for each storage anew. */
export function StoragePowerCurve({ id }: { id: string }) {
  const [choice, setChoice] = useState({ id, date: new Date() })
  const date = choice.id === id ? choice.date : new Date()
  const day = dayjs(date).format('YYYY/MM/DD')
  const [request, load] = useLoad(useApi().storageMonitor.powerCurve, { id, startTime: day, endTime: day })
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
