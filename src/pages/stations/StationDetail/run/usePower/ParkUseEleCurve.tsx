import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { DateSlider, type DateType } from '@/components/form/DateSlider'
import { Empty } from '@/components/page/Empty'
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
      <DateSlider defaultDateType={dateType} onChange={setDateType} />
      <LoadFrame request={electricity} onRetry={load} style={styles.chart}>
        {electricity.data && !option ? (
          <Empty style={styles.empty} />
        ) : (
          <Charts key={dateType} options={option ?? undefined} height={HEIGHT} windowMountVar="windowVariable" />
        )}
      </LoadFrame>
    </Card>
  )
}

const HEIGHT = 200

const styles = StyleSheet.create({ chart: { marginTop: 16 }, empty: { height: HEIGHT } })
