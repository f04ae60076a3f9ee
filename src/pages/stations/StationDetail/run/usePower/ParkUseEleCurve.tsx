import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { DateSlider, type DateType } from '@/components/form/DateSlider'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { getElectricityOption } from './getElectricityOption'

/** What is asked for: whole days, but months and years up to the present one. */
const ranges = {
  date: { timeType: 'day', unit: 'day', format: 'YYYY-MM-DD', first: 7, last: 1 },
  month: { timeType: 'month', unit: 'month', format: 'YYYY-MM', first: 5, last: 0 },
  year: { timeType: 'year', unit: 'year', format: 'YYYY', first: 5, last: 0 },
} as const

export function electricityQuery(stationId: string, dateType: DateType) {
  const { timeType, unit, format, first, last } = ranges[dateType]
  const ago = (count: number) => dayjs().startOf(unit).subtract(count, unit).format(format)
  return { stationId, timeType, startTime: ago(first), endTime: ago(last) }
}

/** What a park has used, by day, month or year. */
export function ParkUseEleCurve({ stationId }: { stationId: string }) {
  const [dateType, setDateType] = useState<DateType>('date')
  const [electricity, load] = useLoad(useApi().run.electricity, electricityQuery(stationId, dateType))
  const data = electricity.data?.data
  const option = useMemo(() => data && getElectricityOption(data, ranges[dateType].timeType), [data, dateType])
  return (
    <Card titleMask title="园区用电量">
      <DateSlider onChange={setDateType} />
      <LoadFrame request={electricity} onRetry={load}>
        <Charts key={dateType} options={option} height={200} windowMountVar="windowVariable" />
      </LoadFrame>
    </Card>
  )
}
