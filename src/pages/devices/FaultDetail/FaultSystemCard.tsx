import { Image, Pressable, StyleSheet, View } from 'react-native'
import health from '@/assets/img/state-item/health.png'
import { AlarmCard } from '@/components/alarm/AlarmCard'
import { holdsButtons } from '@/components/basic/holdsButtons'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { SerialNumber } from '@/components/device/SerialNumber'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import { useOpenDevice } from '@/hooks/useOpenDevice'
import type { FaultDevice, FaultSystemDetail, SafetyHazard } from '@/services/endpoints/devices.records'
import { Colors } from '@/theme'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import { SYSTEM_TYPE_MAP } from '@/utils/codes/system'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { FaultFacts, RED } from './FaultFacts'
import { byGravity, isOnlyInefficient, troubledSince } from './faultDevices'

/** A system with all that is wrong in it: its hazards, then its devices, the gravest first. */
export function FaultSystemCard({ data }: { data: FaultSystemDetail }) {
  const { systemName, systemType = '', safetyHazardAlarmList, faultDeviceDetailList } = data
  const icon = SYSTEM_TYPE_MAP[systemType]?.icon
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {icon ? <Image source={icon} fadeDuration={0} style={styles.icon} /> : null}
        <Text numberOfLines={2} style={styles.system}>
          {systemName || MISSING}
        </Text>
      </View>
      {entriesOf(safetyHazardAlarmList).map((hazard, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two hazards may be told alike
        <Hazard key={index} {...hazard} />
      ))}
      {byGravity(entriesOf(faultDeviceDetailList)).map((device, index) => (
        <Device key={device.deviceId ?? index} {...device} />
      ))}
    </View>
  )
}

const Hazard = ({ eventDesc, occurrenceTime, deviceName, payload }: SafetyHazard) => (
  <View style={styles.entry}>
    <Text numberOfLines={2} style={styles.title}>
      {eventDesc || MISSING}
    </Text>
    <FaultFacts time={occurrenceTime} payload={payload} />
    {(deviceName || eventDesc) && (
      <AlarmCard numberOfLines={3} message={`${deviceName || MISSING}发生${eventDesc || MISSING}`} />
    )}
  </View>
)

function Device(device: FaultDevice) {
  const { deviceName, deviceCode, deviceStatusInfo, deviceLatestAlarmInfo } = device
  const open = useOpenDevice({ type: device.deviceTemplateCode, code: device.deviceCode, id: device.deviceId })
  const { label, color, backgroundColor } = DEVICE_STATISTIC_STATUS_MAP[deviceStatusInfo?.statisticStatus ?? ''] ?? {}
  return (
    <Pressable
      role={open && 'link'}
      {...holdsButtons}
      onPress={open}
      style={({ pressed }) => [styles.entry, pressed && open && styles.pressed]}
    >
      <View style={styles.titleRow}>
        <Text numberOfLines={1} style={styles.title}>
          {deviceName || MISSING}
        </Text>
        {label && <StatusTag text={label} color={color} backgroundColor={backgroundColor} borderColor="transparent" />}
      </View>
      <SerialNumber code={deviceCode} />
      {isOnlyInefficient(device) && (
        <IconInfoRow
          source={health}
          title="健康度："
          content="低效"
          contentStyle={{ color: RED }}
          style={styles.health}
        />
      )}
      <FaultFacts time={troubledSince(device)} />
      {deviceLatestAlarmInfo?.eventDesc ? (
        <AlarmCard numberOfLines={3} message={deviceLatestAlarmInfo.eventDesc} onClick={open} />
      ) : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: { marginBottom: 21, paddingHorizontal: 16, borderRadius: 8, backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 14 },
  icon: { width: 20, height: 20 },
  system: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  entry: { paddingVertical: 16, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.borderLight },
  pressed: { opacity: 0.6 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: Colors.txtDark },
  health: { marginTop: 10 },
})
