import { Image, StyleSheet, View } from 'react-native'
import { AlarmLink } from '@/components/alarm/AlarmLink'
import { Card } from '@/components/basic/Card'
import { Empty } from '@/components/page/Empty'
import { LoadFrame } from '@/components/page/LoadFrame'
import { StatusText } from '@/components/text/StatusText'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useOpenDevices } from '@/hooks/useOpenDevices'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { deviceGroups, usualDevices } from './deviceGroups'

/** The devices of a storage by kind and status, and its alarms. */
export function StorageDeviceStatus({ id, systemName = '' }: { id: string; systemName?: string }) {
  const [request, load] = useLoad(useApi().storageMonitor.statistic, { id })
  const isKnown = request.data !== undefined
  const statistic = isKnown ? request.data?.data : usualDevices
  const groups = deviceGroups(statistic)
  return (
    <Card
      titleMask
      title="设备状态"
      options={[
        <AlarmLink
          key="alarms"
          text={`告警${isKnown ? (statistic?.alarmCount ?? 0) : MISSING}`}
          systemName={systemName}
        />,
      ]}
      titleWrapStyle={styles.title}
      blockStyle={styles.block}
    >
      <LoadFrame request={request} onRetry={load}>
        {groups.length === 0 && <Empty desc="暂无数据" style={styles.empty} />}
        {groups.map((group) => (
          <StorageStatusGroup key={group.deviceType} {...group} isKnown={isKnown} />
        ))}
      </LoadFrame>
    </Card>
  )
}

type Group = ReturnType<typeof deviceGroups>[number]

function StorageStatusGroup({ title, picture, codes, stores, counters, isKnown }: Group & { isKnown: boolean }) {
  const openDevices = useOpenDevices()
  return (
    <View style={styles.group}>
      <View style={styles.kind}>
        {picture && <Image source={picture} fadeDuration={0} style={styles.picture} />}
        <Text style={styles.name}>{title}</Text>
      </View>
      <View style={[styles.counters, !stores && styles.few]}>
        {counters.map(({ key, count, color, statuses }, index) => (
          <StatusText
            key={key}
            name={key}
            num={isKnown ? count : MISSING}
            color={color}
            index={index}
            onCheck={() => openDevices({ deviceStatus: statuses, deviceType: codes })}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  block: { paddingBottom: 0 },
  empty: { paddingBottom: 16 },
  group: {
    marginBottom: 16,
    padding: 12,
    borderWidth: 0.5,
    borderColor: '#F2F2F2',
    borderRadius: 8,
    backgroundColor: '#FBFBFB',
  },
  kind: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  picture: { width: 15, height: 15, marginRight: 6 },
  name: { fontSize: 12, lineHeight: 18, color: Colors.txtDark },
  counters: { flexDirection: 'row' },
  few: { width: '50%' },
})
