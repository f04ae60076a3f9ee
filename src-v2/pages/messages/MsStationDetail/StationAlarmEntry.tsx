import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import clock from '@/assets/img/message/ms-online.png'
import { CurrentCurve } from '@/components/alarm/CurrentCurve'
import { Text } from '@/components/text/Text'
import type { DeviceAlarmMessage, StationAlarmDetailEntry } from '@/services/endpoints/messages.records'
import { Colors } from '@/theme'
import { exceptionTypeMap } from '@/utils/codes/trouble'
import { timeFormatNew } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'

/** Of the kinds of trouble: the current of a PV string shows it. */
const INEFFICIENT = 2

interface Props {
  entry: StationAlarmDetailEntry
  onPress: () => void
}

/** One kind of trouble at a station, how long it has lasted, and the alarms of its devices. */
export function StationAlarmEntry({ entry, onPress }: Props) {
  const { exceptionType, faultPersistentMinutes, deviceMessageList } = entry
  return (
    <TouchableOpacity role="link" onPress={onPress} style={styles.entry}>
      <View style={styles.head}>
        <Text style={styles.kind}>{exceptionTypeMap[exceptionType ?? '']}</Text>
        <Image source={clock} fadeDuration={0} style={styles.clock} />
        <Text style={styles.label}>故障持续：</Text>
        <Text style={styles.red}>{timeFormatNew(faultPersistentMinutes)}</Text>
      </View>
      {entriesOf(deviceMessageList).map((message, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a device may have had the same alarm twice
        <View key={index}>
          <DeviceBox message={message} />
          {exceptionType === INEFFICIENT && <StringCurrent message={message} />}
        </View>
      ))}
    </TouchableOpacity>
  )
}

function DeviceBox({ message: { messageInfo, deviceStatusName } }: { message: DeviceAlarmMessage }) {
  const { deviceName, occurTimeStr, messageTitle } = messageInfo ?? {}
  return (
    <View style={styles.device}>
      <Text style={styles.label}>{deviceName}</Text>
      <Text style={styles.label}>
        {`${occurTimeStr ?? ''} 变为 `}
        <Text style={styles.dark}>{deviceStatusName}</Text>
      </Text>
      <Text style={styles.label}>
        告警内容：
        <Text style={styles.dark}>{messageTitle}</Text>
      </Text>
    </View>
  )
}

function StringCurrent({ message: { messageInfo, extraInfo } }: { message: DeviceAlarmMessage }) {
  const { deviceId, occurTimeStr } = messageInfo ?? {}
  const string = extraInfo?.stringNumber
  if (!deviceId || string === undefined || string === null) return null
  return (
    <>
      <Text style={styles.curveTitle}>电流曲线</Text>
      <CurrentCurve deviceId={String(deviceId)} tags={string} warningTime={occurTimeStr} />
    </>
  )
}

const styles = StyleSheet.create({
  entry: { padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center' },
  kind: { flex: 1, fontSize: 14, lineHeight: 20, color: '#FF4848' },
  clock: { width: 12, height: 12, marginRight: 4 },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  red: { fontSize: 14, lineHeight: 20, color: '#FF4848' },
  device: { gap: 4, marginTop: 12, padding: 12, borderRadius: 4, backgroundColor: '#F9F9F9' },
  dark: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  curveTitle: { marginTop: 16, fontSize: 14, lineHeight: 20, fontWeight: '500', color: Colors.txtDark },
})
