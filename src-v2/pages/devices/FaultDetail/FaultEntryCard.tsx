import { Image, Pressable, StyleSheet, View } from 'react-native'
import inverterIcon from '@/assets/img/device/icon-inverter.png'
import stationIcon from '@/assets/img/services/my-station.png'
import { AlarmCard } from '@/components/alarm/AlarmCard'
import { DotLabel } from '@/components/basic/DotLabel'
import { holdsButtons } from '@/components/basic/holdsButtons'
import { SerialNumber } from '@/components/device/SerialNumber'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { FaultFacts } from '@/pages/devices/FaultDetail/FaultFacts'
import { troubledSince } from '@/pages/devices/FaultDetail/faultDevices'
import { Colors } from '@/theme'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import { fixed } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { type FaultEntry, FaultType } from './faultEntries'

/** What a card says about an entry of any kind. */
function factsOf(entry: FaultEntry) {
  switch (entry.faultType) {
    case FaultType.inverterAlarm:
      return { title: entry.deviceName, time: troubledSince(entry), alarm: entry.alarmTitle }
    case FaultType.safetyAlarm:
      return { title: entry.title, time: entry.occurTime, alarm: entry.title, payload: entry.payload }
    case FaultType.stationWarning: {
      const ratio = entry.performanceRatio
      return {
        title: `电站${entry.warningTypeName ?? ''}`,
        time: entry.eventOccurDate,
        alarm: `系统效率值：${ratio ? `${fixed(100 * ratio)}%` : MISSING}`,
      }
    }
  }
}

/** One thing that is wrong with a station. Only an inverter leads on to its page. */
export function FaultEntryCard({ data }: { data: FaultEntry }) {
  const navigate = useNavigate()
  const inverter = data.faultType === FaultType.inverterAlarm ? data : undefined
  const { title, time, alarm, payload } = factsOf(data)
  const status = DEVICE_STATISTIC_STATUS_MAP[inverter?.deviceStatusInfo?.statisticStatus ?? '']
  const { code, thingId: deviceId } = inverter ?? {}
  const open = code ? () => navigate('DeviceDetail', { code, deviceType: 'inverter', deviceId }) : undefined
  return (
    <Pressable
      role={open && 'link'}
      {...holdsButtons}
      onPress={open}
      style={({ pressed }) => [styles.card, pressed && open && styles.pressed]}
    >
      <View style={styles.head}>
        <Image source={inverter ? inverterIcon : stationIcon} fadeDuration={0} style={styles.icon} />
        <View style={styles.names}>
          <Text numberOfLines={2} style={styles.title}>
            {title || MISSING}
          </Text>
          {inverter && <SerialNumber code={inverter.code} />}
        </View>
        {status && <DotLabel color={status.color} label={status.label} style={styles.status} />}
      </View>
      <View style={styles.facts}>
        <FaultFacts time={time} payload={payload} />
        <AlarmCard numberOfLines={3} message={alarm || MISSING} onClick={open} />
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: { marginBottom: 21, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  pressed: { opacity: 0.6 },
  head: { flexDirection: 'row', gap: 8 },
  icon: { width: 20, height: 20, marginTop: 1 },
  names: { flex: 1, alignItems: 'flex-start' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  status: { height: 22 },
  facts: {
    marginTop: 14,
    paddingTop: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.borderLight,
  },
})
