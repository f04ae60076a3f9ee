import { useRef, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { CALENDAR_HEIGHT } from './CalendarSheet'
import { type Day, monthsSince } from './days'
import { type DayChoice, MonthDays, monthHeight, nextWeek } from './MonthDays'

const WEEKDAYS = [...'一二三四五六日']
const WEEKDAYS_HEIGHT = 32

/** The months since the earliest day, under each other. It opens at the first chosen day, else at the present month. */
export function DayCalendar(choice: DayChoice) {
  const { selection, min } = choice
  const [{ months, openingIndex, openingOffset, room }] = useState(() => layOut(min, selection[0]))
  const list = useRef<FlatList>(null)
  return (
    <>
      <View style={styles.weekdays}>
        {WEEKDAYS.map((weekday) => (
          <Text key={weekday} style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </View>
      <FlatList
        ref={list}
        data={months}
        extraData={selection}
        keyExtractor={({ month }) => month}
        initialScrollIndex={openingIndex}
        onContentSizeChange={() => list.current?.scrollToOffset({ offset: openingOffset, animated: false })}
        initialNumToRender={5}
        windowSize={5}
        contentContainerStyle={{ paddingBottom: room }}
        getItemLayout={(_, index) => ({ index, length: 0, offset: 0, ...months[index] })}
        renderItem={({ item }) => <MonthDays month={item.month} {...choice} />}
      />
    </>
  )
}

function layOut(min: Day, shownDay?: Day) {
  let end = 0
  const months = monthsSince(min).map((month) => {
    const length = monthHeight(month)
    end += length
    return { month, length, offset: end - length }
  })
  // The last months open at the list's lower end, which lies so low that a whole week stands under the weekdays.
  const overflow = Math.max(0, end - (CALENDAR_HEIGHT - WEEKDAYS_HEIGHT))
  const cut = months.find(({ offset, length }) => offset < overflow && overflow < offset + length)
  const lastOffset = cut ? cut.offset + nextWeek(overflow - cut.offset) : overflow
  const shown = months.find(({ month }) => month === shownDay?.slice(0, 7))
  const openingOffset = Math.min(shown?.offset ?? lastOffset, lastOffset)
  return {
    months,
    openingOffset,
    room: lastOffset - overflow,
    openingIndex: months.findIndex((row) => row.offset + row.length > openingOffset),
  }
}

const styles = StyleSheet.create({
  weekdays: { height: WEEKDAYS_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  weekday: { flex: 1, fontSize: 13, color: '#999', textAlign: 'center' },
})
