import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import stationIcon from '@/assets/img/state-item/station.png'
import systemIcon from '@/assets/img/state-item/system.png'
import { DataCard } from '@/components/basic/DataCard'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { SerialNumber } from '@/components/device/SerialNumber'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import { useOpenDevice } from '@/hooks/useOpenDevice'
import type { DeviceListEntry } from '@/services/endpoints/devices.records'
import { Colors } from '@/theme'
import { DEVICE_CODE_MAP } from '@/utils/codes/device'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import { MISSING } from '@/utils/number'
import { figuresOf } from './deviceFigures'
import { DEVICE_SPECIAL_INFO_MAP } from './specialInfo'

/** A device with what it does now. Most kinds have a page of their own behind it. */
export function DeviceListCard({ device }: { device: DeviceListEntry }) {
  const { id, code, name, typeCode = '', deviceStatus, stationName, systemName } = device
  const open = useOpenDevice({ type: typeCode, code, id })
  const picture = DEVICE_CODE_MAP[typeCode]?.listIcon
  const status = DEVICE_STATISTIC_STATUS_MAP[deviceStatus ?? '']
  const special = DEVICE_SPECIAL_INFO_MAP[typeCode]
  const { text, color } = special?.read(device) ?? {}

  return (
    <TouchableOpacity role={open && 'link'} disabled={!open} onPress={open} style={styles.card}>
      <View style={styles.head}>
        {picture && <Image source={picture} fadeDuration={0} style={styles.picture} />}
        <Text numberOfLines={1} style={styles.name}>
          {name || MISSING}
        </Text>
        {status && (
          <StatusTag
            text={status.label}
            color={status.color}
            backgroundColor={status.backgroundColor}
            borderColor="transparent"
          />
        )}
      </View>
      <SerialNumber code={code} />
      <View style={styles.facts}>
        <IconInfoRow source={stationIcon} title="所属场站：" content={stationName || MISSING} />
        <IconInfoRow source={systemIcon} title="所属系统：" content={systemName || MISSING} />
        {special && (
          <IconInfoRow
            source={special.icon}
            title={`${special.label}：`}
            content={text || MISSING}
            contentStyle={color ? { color } : null}
          />
        )}
      </View>
      <View style={styles.figures}>
        {figuresOf(device).map((figure) => (
          <DataCard key={figure.label} {...figure} />
        ))}
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 12,
    paddingBottom: 0,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  picture: { width: 20, height: 20 },
  name: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  facts: { gap: 10, marginTop: 12 },
  figures: { flexDirection: 'row', minHeight: 16, marginTop: 12, marginBottom: 14 },
})
