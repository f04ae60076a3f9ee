import dayjs from 'dayjs'
import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, iosFont } from '@/theme/index'
import { type Day, type DaySelection, weekCount, weeksOf } from './days'

const HEADER_HEIGHT = 42
const WEEK_HEIGHT = 44

/** Known beforehand, so that the calendar can open at a month that it has not drawn. */
export const monthHeight = (month: string) => HEADER_HEIGHT + WEEK_HEIGHT * weekCount(month)

/** Where in a month the next row of days begins. */
export const nextWeek = (offset: number) =>
  HEADER_HEIGHT + WEEK_HEIGHT * Math.ceil(Math.max(0, offset - HEADER_HEIGHT) / WEEK_HEIGHT)

export interface DayChoice {
  selection: DaySelection
  min: Day
  max?: Day
  onPress: (day: Day) => void
}

export const MonthDays = memo(function MonthDays({ month, ...choice }: DayChoice & { month: string }) {
  return (
    <View>
      <Text style={styles.header}>{dayjs(month).format('YYYY年M月')}</Text>
      {weeksOf(month).map((week) => (
        <View key={week.find(Boolean)} style={styles.week}>
          {week.map((day, weekday) =>
            // biome-ignore lint/suspicious/noArrayIndexKey: an empty cell is its weekday
            day ? <DayCell key={day} day={day} {...choice} /> : <View key={weekday} style={styles.day} />,
          )}
        </View>
      ))}
    </View>
  )
})

function DayCell({ day, selection: [first, last = first], min, max, onPress }: DayChoice & { day: Day }) {
  const isEnd = day === first || day === last
  const isInside = Boolean(first && last && day > first && day < last)
  const disabled = day < min || Boolean(max && day > max)
  const isToday = day === dayjs().format('YYYY-MM-DD')
  return (
    <Pressable
      role="button"
      aria-label={dayjs(day).format('YYYY年M月D日')}
      aria-selected={isEnd || isInside}
      disabled={disabled}
      onPress={() => onPress(day)}
      style={[
        styles.day,
        isInside && styles.inside,
        isEnd && styles.end,
        day === first && styles.first,
        day === last && styles.last,
      ]}
    >
      <Text style={[styles.date, isToday && styles.today, disabled && styles.disabled, isEnd && styles.endDate]}>
        {Number(day.slice(-2))}
      </Text>
    </Pressable>
  )
}

const ROUND = 18

const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT,
    lineHeight: HEADER_HEIGHT,
    fontSize: 18,
    fontWeight: '500',
    color: '#333',
    textAlign: 'center',
  },
  week: { height: WEEK_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  day: { flex: 1, height: 2 * ROUND, justifyContent: 'center', alignItems: 'center' },
  inside: { backgroundColor: '#E7F1FF' },
  end: { backgroundColor: '#1677FF' },
  first: { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND },
  last: { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND },
  date: { fontFamily: iosFont('PingFangSC-Regular'), fontSize: 16, fontWeight: '500', color: '#333' },
  today: { color: Colors.blue },
  disabled: { color: '#D9E1E8' },
  endDate: { color: Colors.white },
})
