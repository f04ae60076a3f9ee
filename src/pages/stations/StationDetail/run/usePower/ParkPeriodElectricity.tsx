import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { DateSlider, type DateType } from '@/components/form/DateSlider'
import { DateStepper } from '@/components/form/DateStepper'
import { LoadState } from '@/components/page/LoadState'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { PeriodElectricityList } from './PeriodElectricityList'

const formats: Record<DateType, string> = { date: 'YYYY-MM-DD', month: 'YYYY-MM', year: 'YYYY' }
const yesterday = () => dayjs().subtract(1, 'day').toDate()

/** What a park has used on a day, in a month or in a year, by the periods of the day's prices. */
export function ParkPeriodElectricity({ stationId }: { stationId: string }) {
  const [dateType, setDateType] = useState<DateType>('date')
  const [date, setDate] = useState(yesterday)
  const time = dayjs(date).format(formats[dateType])
  const [electricity, load] = useLoad(useApi().stationV3Run.electricityPeriod, {
    id: stationId,
    startTime: time,
    endTime: time,
    timeType: dateType === 'date' ? 'day' : dateType,
  })

  function changeType(type: DateType) {
    setDateType(type)
    setDate(yesterday())
  }

  return (
    <Card titleMask title="园区分时用电分布">
      <DateSlider onChange={changeType} />
      <View style={styles.date}>
        <DateStepper
          showStep
          mode={dateType}
          format={formats[dateType]}
          value={date}
          minDate={new Date(1970, 0, 1)}
          maxDate={yesterday()}
          onChange={setDate}
        />
      </View>
      {electricity.data ? (
        <PeriodElectricityList info={electricity.data.data?.periodDataList} />
      ) : (
        <LoadState
          failed={!electricity.loading && electricity.error !== undefined}
          onRetry={load}
          style={styles.place}
        />
      )}
    </Card>
  )
}

const styles = StyleSheet.create({
  date: { paddingVertical: 18 },
  place: { minHeight: 150 },
})
