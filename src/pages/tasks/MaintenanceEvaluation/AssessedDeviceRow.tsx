import { Image, StyleSheet, View } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import device from '@/assets/img/device/icon-inverter.png'
import { FoldToggle } from '@/components/basic/FoldToggle'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import type { AssessedDevice } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import { entriesOf } from '@/utils/entriesOf'
import { Chart } from './Chart'
import { GREEN, RED } from './colors'
import { TimeLineInfo } from './TimeLineInfo'

interface Props {
  data: AssessedDevice
  isFirst: boolean
  isOpen: boolean
  onToggle: () => void
}

/** A repaired device: how it was and is, and unfolded what happened to it. */
export function AssessedDeviceRow({ data, isFirst, isOpen, onToggle }: Props) {
  const { name, manufacturer, sn, beforeStatus, afterStatus, curveData } = data
  return (
    <View style={[styles.row, !isFirst && styles.next]}>
      <View style={styles.head}>
        <Image source={device} fadeDuration={0} style={styles.icon} />
        <Text style={styles.name}>{name}</Text>
        <WorkState status={beforeStatus} />
        <Image source={arrowRight} fadeDuration={0} style={styles.arrow} />
        <WorkState status={afterStatus} />
      </View>
      <Text numberOfLines={1} style={styles.maker}>
        {[manufacturer, sn].filter(Boolean).join(' ')}
      </Text>
      <Alarms {...data} />
      {isOpen && (
        <>
          <Chart {...curveData} />
          <TimeLineInfo {...curveData} />
        </>
      )}
      <FoldToggle expanded={isOpen} onPress={onToggle} />
    </View>
  )
}

function WorkState({ status }: { status?: number }) {
  const { label, color } = DEVICE_STATISTIC_STATUS_MAP[status ?? ''] ?? {}
  return <StatusTag text={label} color={color} backgroundColor={color && `${color}1A`} borderColor="transparent" />
}

function Alarms({ lastAlarmTime, recovered, alarmMessageList }: AssessedDevice) {
  if (!lastAlarmTime) return null
  const alarms = entriesOf(alarmMessageList)
  return (
    <View style={styles.alarms}>
      <View style={styles.alarmHead}>
        <Text style={styles.alarmTime}>{lastAlarmTime}</Text>
        <Text style={[styles.alarmState, { color: recovered ? GREEN : RED }]}>
          ● {recovered ? '告警已恢复' : '告警未恢复'}
        </Text>
      </View>
      <Text style={styles.alarmTitles}>
        {alarms.map(({ messageTitle, recover }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the alarms of a device are never sorted anew
          <Text key={index} style={recover === false && styles.lasting}>
            {messageTitle}
            {index < alarms.length - 1 && '、'}
          </Text>
        ))}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { paddingBottom: 16 },
  next: { paddingTop: 16, borderTopWidth: 0.5, borderTopColor: Colors.borderLight },
  head: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, marginRight: 8 },
  name: {
    flex: 1,
    minWidth: 0,
    marginRight: 8,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: Colors.txtDark,
  },
  arrow: { width: 12, height: 12, marginHorizontal: 4 },
  maker: {
    alignSelf: 'flex-start',
    maxWidth: '90%',
    marginTop: 8,
    marginLeft: 28,
    paddingHorizontal: 6,
    borderRadius: 2,
    backgroundColor: Colors.bgLight,
    fontSize: 12,
    lineHeight: 20,
    color: Colors.txtDesc,
  },
  alarms: { gap: 6, marginTop: 12, padding: 10, borderRadius: 4, backgroundColor: Colors.bgLight },
  alarmHead: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  alarmTime: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  alarmState: { fontSize: 12, lineHeight: 18 },
  alarmTitles: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  lasting: { fontWeight: 'bold', color: RED },
})
