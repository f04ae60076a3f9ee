import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { DateSlider, type DateType } from '@/components/form/DateSlider'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { electricityQuery } from './electricityQuery'
import { getElectricityOption } from './getElectricityOption'

/** What a park has used, by day, month or year. */
export function ParkUseEleCurve({ stationId }: { stationId: string }) {
  const [dateType, setDateType] = useState<DateType>('date')
  const query = electricityQuery(stationId, dateType)
  const [electricity, load] = useLoad(useApi().run.electricity, query)
  const data = electricity.data?.data
  const option = useMemo(() => data && getElectricityOption(data, query.timeType), [data, query.timeType])
  return (
    <Card titleMask title="园区用电量">
      <DateSlider onChange={setDateType} />
      <LoadFrame request={electricity} onRetry={load} style={styles.chart}>
        <Charts key={dateType} options={option} height={200} windowMountVar="windowVariable" />
      </LoadFrame>
    </Card>
  )
}

const styles = StyleSheet.create({ chart: { marginTop: 16 } })
