/*
 * Asks for the unrecovered alarms of one device and shows each with its title, level and time of
 * occurrence. Until an answer is there, LoadState takes the place of the rows and offers the
 * retry; an answer without alarms becomes a line that says the device is normal.
 */
import { StyleSheet, View } from 'react-native'
import { LoadState } from '@/components/page/LoadState'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme/index'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { MessageLevelTag } from '../MessageLevelTag'

interface Props {
  /** The device's serial number, once it is known. */
  code?: string
}

/** What has lasted for up to six days. */
export function LatestAlarms({ code }: Props) {
  // Without a code there is nothing to ask for, so null takes the place of the parameters.
  const [{ data: answer, loading, error }, load] = useLoad(
    useApi().message.latest,
    code ? { code, recentDays: 6, recovered: false } : null,
  )

  // Only the lack of an answer counts here: as long as one is held, loading and error are passed
  // over and the rows stay.
  if (!answer) return <LoadState request={{ loading, error }} onRetry={load} style={styles.waiting} />
  const alarms = entriesOf(answer.data?.dataList)
  if (alarms.length === 0) return <Text style={styles.none}>设备正常，暂无告警信息</Text>
  return alarms.map(({ id, title, messageLevel, createTimeStr }, index) => (
    <View key={id ?? index} style={index > 0 && styles.next}>
      <View style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        <MessageLevelTag level={messageLevel} />
      </View>
      <View style={styles.row}>
        <Text style={styles.time}>{getMoment(createTimeStr, 'YYYY/MM/DD HH:mm')}</Text>
        <Text style={styles.event}>发生</Text>
      </View>
    </View>
  ))
}

/**
 * The line between rows belongs to the lower one: it is set from index 1 on, so a single alarm has
 * none.
 */
const styles = StyleSheet.create({
  waiting: { minHeight: 80 },
  none: { paddingVertical: 8, fontSize: 14, lineHeight: 20, textAlign: 'center', color: Colors.txtDesc },
  next: { marginTop: 12, paddingTop: 12, borderTopWidth: 0.5, borderTopColor: Colors.borderLight },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  time: { marginTop: 8, fontSize: 14, lineHeight: 20, color: '#999999' },
  event: { marginTop: 8, marginLeft: 8, fontSize: 14, lineHeight: 20, color: '#FF4848' },
})
