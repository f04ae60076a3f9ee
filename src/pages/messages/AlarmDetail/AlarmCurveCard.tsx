import dayjs from 'dayjs'
import { useMemo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import calendar from '@/assets/img/alarm/calendar.png'
import { CurrentCurve } from '@/components/alarm/CurrentCurve'
import { Card } from '@/components/basic/Card'
import { CalendarRangePicker } from '@/components/form/CalendarRangePicker'
import { useFollowingState } from '@/hooks/useFollowingState'
import type { AlarmView } from './alarmView'

const DAY = 'YYYY-MM-DD'

/** The current of the string that the alarm is about: on the day when it began, or on other days before. */
export function AlarmCurveCard({ deviceId, string, occurred }: NonNullable<AlarmView['curve']>) {
  const day = dayjs(occurred).format(DAY)
  const [range, setRange] = useFollowingState(useMemo((): [string, string] => [day, day], [day]))
  return (
    <Card
      title="电流曲线"
      titleMask
      options={[
        <CalendarRangePicker
          key="calendar"
          rangeValue={range}
          // Before that only the chosen days can be picked, such as that of an older alarm.
          minDate={dayjs().subtract(3, 'month').format(DAY)}
          maxDate={day}
          onConfirm={setRange}
        >
          <View style={styles.trigger}>
            <Image source={calendar} aria-label="选择日期" fadeDuration={0} style={styles.icon} />
          </View>
        </CalendarRangePicker>,
      ]}
    >
      <CurrentCurve deviceId={String(deviceId)} tags={string} warningTime={occurred} dateRange={range} />
    </Card>
  )
}

const styles = StyleSheet.create({ trigger: { margin: -12, padding: 12 }, icon: { width: 16, height: 16 } })
