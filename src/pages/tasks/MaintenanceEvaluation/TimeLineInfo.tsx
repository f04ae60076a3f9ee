import { StyleSheet, View } from 'react-native'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import type { DeviceCurveData } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { keyNodes } from './keyNodes'

/** What happened during a repair, one after the other. */
export const TimeLineInfo = ({ keyNodeList }: Pick<DeviceCurveData, 'keyNodeList'>) => (
  <View style={styles.events}>
    {entriesOf(keyNodeList).map(({ key = '', keyName, dateTime, objectName }, index, all) => (
      <View key={`${key} ${dateTime}`} style={styles.event}>
        <View style={styles.gutter}>
          {index < all.length - 1 && <View style={styles.line} />}
          <View style={styles.spot} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.time}>{dateTime}</Text>
          <View style={styles.card}>
            <Text style={styles.object}>{objectName}</Text>
            <StatusTag
              text={keyName}
              color={keyNodes[key]?.color}
              backgroundColor={keyNodes[key]?.backgroundColor}
              borderColor="transparent"
            />
          </View>
        </View>
      </View>
    ))}
  </View>
)

const SPOT = 8
/** Half of what the time's line is higher than the spot. */
const SPOT_TOP = 5

const styles = StyleSheet.create({
  events: { marginTop: 16 },
  event: { flexDirection: 'row', paddingBottom: 12 },
  gutter: { width: 20, marginBottom: -12 },
  spot: { width: SPOT, height: SPOT, marginTop: SPOT_TOP, borderRadius: SPOT / 2, backgroundColor: '#4D51D5' },
  // To the spot of the next event.
  line: {
    position: 'absolute',
    top: SPOT_TOP + SPOT / 2,
    bottom: -SPOT_TOP,
    left: SPOT / 2 - 0.5,
    width: 1,
    backgroundColor: Colors.borderDark,
  },
  texts: { flex: 1, gap: 6 },
  time: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 4,
    backgroundColor: Colors.bgLight,
  },
  object: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
