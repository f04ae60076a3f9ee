/*
 * Shows the first alarm of a device in a red box, with the number of alarms and a link to the
 * alarm page. It loads its own list and stays out of the layout while loading or when the list is
 * empty. Only a failed load without data keeps the box on screen without an alarm, so that
 * LoadFrame can take the error and the retry.
 */
import { useNavigation } from '@react-navigation/native'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import alarmIcon from '@/assets/img/common/alarm-icon.png'
import arrow from '@/assets/img/common/arrow_right.png'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { TextScale } from '@/components/text/TextScale'
import { useLoad } from '@/hooks/useLoad'
import type { PageResult } from '@/services/endpoints/paging'
import type { StorageAlarm } from '@/services/endpoints/storage.records'
import type { Endpoint } from '@/services/endpoints/types'
import { Colors, scaleFont, token, touchRoom } from '@/theme/index'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

/**
 * Some endpoints answer with a bare list and others with a page that holds its rows in `dataList`;
 * both are accepted here.
 */
export type StorageAlarms = Endpoint<StorageAlarm[] | PageResult<StorageAlarm>>

interface Props {
  endpoint: StorageAlarms
  id: string | number
}

/** What is wrong with a device now; nothing while nothing is. */
export function StorageLiveAlarm({ endpoint, id }: Props) {
  const navigation = useNavigation()
  const [request, load] = useLoad(endpoint, { id })
  const answer = request.data?.data
  // Brings both shapes of answer down to one list. For a page this holds just the rows received,
  // so the count shown is that of these rows and not of any total the page may carry.
  const alarms = entriesOf(Array.isArray(answer) ? answer : answer?.dataList)
  // Undefined when the list is empty, and the rest of the render hangs on it. The order is the one
  // received; nothing is sorted here.
  const [first] = alarms
  // Without an alarm there are three cases: data has come and the list is empty, so nothing is
  // drawn; neither data nor error is there yet, so nothing is drawn; an error without data goes on
  // to the frame. The hooks must stay above this return, since React needs them called in the same
  // order on every render.
  if (!first && (request.data || !request.error)) return null
  return (
    <LoadFrame request={request} onRetry={load} style={[styles.box, !first && styles.unknown]}>
      <View style={styles.head}>
        <Image source={alarmIcon} fadeDuration={0} style={styles.icon} />
        <TextScale scale="title" size="small" color={Colors.red} style={styles.title}>
          实时告警
        </TextScale>
        {first && (
          <Pressable
            role="link"
            aria-label={`全部${alarms.length}条告警`}
            onPress={() => navigation.navigate('AlarmPage', { alarmName: first.deviceName })}
            style={styles.more}
          >
            <TextScale scale="label" size="small" color="#FF2A2A" style={styles.count}>
              {alarms.length}
            </TextScale>
            <Image source={arrow} fadeDuration={0} />
          </Pressable>
        )}
      </View>
      <Text style={styles.time}>{first?.occurTimeStr ?? MISSING}</Text>
      <Text numberOfLines={1} style={styles.alarm}>
        {first?.alarmTitle ?? MISSING}
      </Text>
    </LoadFrame>
  )
}

const { space, shape, color } = token

/**
 * `unknown` follows `box` in the style list and so replaces the red ground with a neutral one
 * while no alarm is known.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: space.large,
    paddingHorizontal: space.large,
    paddingVertical: space.medium,
    borderRadius: shape.radius.medium,
    backgroundColor: color.dangerContainer,
  },
  unknown: { backgroundColor: color.surface },
  head: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: scaleFont(16), height: scaleFont(16), marginRight: scaleFont(6) },
  title: { flex: 1 },
  more: { ...touchRoom(space.small), flexDirection: 'row', alignItems: 'center' },
  count: {
    minWidth: 27,
    marginRight: 2,
    paddingHorizontal: 6,
    borderRadius: 10,
    textAlign: 'center',
    backgroundColor: color.dangerContainer,
  },
  time: { marginTop: space.medium, fontSize: 13, lineHeight: 18, color: Colors.red },
  alarm: { marginTop: 4, fontSize: 13, lineHeight: 18, color: Colors.txtDark },
})
