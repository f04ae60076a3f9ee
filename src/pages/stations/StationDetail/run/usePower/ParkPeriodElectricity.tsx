import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { DateSlider, type DateType } from '@/components/form/DateSlider'
import { DateStepper } from '@/components/form/DateStepper'
import { LoadedPeriods } from './LoadedPeriods'

const formats: Record<DateType, string> = { date: 'YYYY-MM-DD', month: 'YYYY-MM', year: 'YYYY' }
const earliest = new Date(1970, 0, 1)
const yesterday = () => dayjs().subtract(1, 'day').toDate()

/** How the use of a day, a month or a year spreads over the prices of the day. */
export function ParkPeriodElectricity({ stationId }: { stationId: string }) {
  const [dateType, setDateType] = useState<DateType>('date')
  const [date, setDate] = useState(yesterday)
  const time = dayjs(date).format(formats[dateType])

  function changeType(type: DateType) {
    setDateType(type)
    setDate(yesterday())
  }

  return (
    <Card titleMask title="园区分时用电分布">
      <DateSlider defaultDateType={dateType} onChange={changeType} />
      <View style={styles.date}>
        <DateStepper
          showStep
          mode={dateType}
          format={formats[dateType]}
          value={date}
          minDate={earliest}
          maxDate={yesterday()}
          onChange={setDate}
        />
      </View>
      <LoadedPeriods
        stationId={stationId}
        timeType={dateType === 'date' ? 'day' : dateType}
        startTime={time}
        endTime={time}
      />
    </Card>
  )
}

const styles = StyleSheet.create({ date: { paddingVertical: 18 } })
