import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { TouPeriodSpan } from '@/services/endpoints/bills.records'
import { Colors } from '@/theme/index'
import { isTouPeriod, touPeriods } from '@/utils/codes/touPeriod'
import { entriesOf } from '@/utils/entriesOf'
import { periodsByHour } from './hours'

/** The hours of a day as bars, the higher the dearer, over the times at which prices change. */
export function TimePoint({ data }: { data?: readonly TouPeriodSpan[] }) {
  return (
    <View>
      <View style={styles.bars}>
        {periodsByHour(data).map((period, hour) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the hour itself
          <View key={hour} style={styles.hour}>
            {period && (
              <View
                style={[styles.bar, { height: touPeriods[period].level, backgroundColor: touPeriods[period].color }]}
              />
            )}
          </View>
        ))}
      </View>
      <View style={styles.labels}>
        {['0:00', '6:00', '12:00', '18:00'].map((time) => (
          <Text key={time} style={styles.time}>
            {time}
          </Text>
        ))}
      </View>
      <View style={styles.legend}>
        {entriesOf(data).map(
          ({ type, startTime, endTime }) =>
            isTouPeriod(type) && (
              <View key={`${type} ${startTime}`} style={styles.span}>
                <View style={[styles.square, { backgroundColor: touPeriods[type].color }]} />
                <Text numberOfLines={1} style={styles.spanText}>
                  {touPeriods[type].shortName}：{startTime}-{endTime}
                </Text>
              </View>
            ),
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', height: 88 },
  hour: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  bar: { width: 8, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  labels: { flexDirection: 'row', marginTop: 4, marginBottom: 12 },
  time: { flex: 1, fontSize: 10, lineHeight: 14, color: '#C2C3C8' },
  legend: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  span: { width: '50%', flexDirection: 'row', alignItems: 'center' },
  square: { width: 8, height: 8, marginRight: 6, borderRadius: 1 },
  spanText: { flexShrink: 1, fontSize: 10, lineHeight: 14, color: Colors.txtLight },
})
