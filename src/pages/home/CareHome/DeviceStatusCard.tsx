import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import collector from '@/assets/img/home/collector.png'
import { HomeCard } from '@/components/home/HomeCard'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useOpenDevices } from '@/hooks/useOpenDevices'
import type { DeviceStatusOverview } from '@/services/endpoints/home.records'
import { Colors } from '@/theme'
import { DEVICE_CODE_ENUM } from '@/utils/codes/device'
import { MISSING } from '@/utils/number'
import { colorMap, countGroups, type DeviceGroup, navigateMap, statuMap } from './deviceGroups'

const { Inverter, EleStoringEquipment, StoreBMS, StorePCS } = DEVICE_CODE_ENUM

interface Props {
  data?: DeviceStatusOverview
  style?: StyleProp<ViewStyle>
}

/** How the devices that generate and store are doing. */
export function DeviceStatusCard({ data, style }: Props) {
  const openDevices = useOpenDevices()

  const openGroup = (group: DeviceGroup) =>
    openDevices({
      deviceStatus: navigateMap[group],
      deviceType: [Inverter, EleStoringEquipment, StoreBMS, StorePCS],
    })

  return (
    <HomeCard title="设备状态" onMore={() => openDevices()} style={style}>
      <View style={styles.panel}>
        <View style={styles.kind}>
          <Image source={collector} style={styles.picture} />
          <Text style={styles.name}>生产设备</Text>
        </View>
        <Text style={homeCardStyles.moreText}>
          共
          <Text style={[homeCardStyles.figure, styles.total]}>
            {' '}
            {data ? (data.productionDeviceCount ?? 0) : MISSING}{' '}
          </Text>
          台
        </Text>
      </View>
      <View style={styles.groups}>
        {countGroups(data?.productionStatusSummary).map(({ group, count }) => (
          <TouchableOpacity
            key={group}
            role="link"
            disabled={count === 0}
            onPress={() => openGroup(group)}
            style={styles.group}
          >
            <TextNumber style={[styles.count, { color: colorMap[group] }]}>{data ? count : MISSING}</TextNumber>
            <Text style={[styles.label, { color: colorMap[group] }]}>{statuMap[group]}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </HomeCard>
  )
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: Colors.bgLight,
  },
  kind: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 24, height: 24 },
  name: { marginLeft: 8, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  total: { fontSize: 16, color: Colors.txtDark },
  groups: { flexDirection: 'row', marginTop: 16 },
  group: { flex: 1, alignItems: 'center' },
  count: { fontSize: 22, lineHeight: 28 },
  label: { marginTop: 2, fontSize: 12, lineHeight: 16 },
})
