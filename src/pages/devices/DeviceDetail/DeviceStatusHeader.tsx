import { Image, Pressable, StyleSheet, View } from 'react-native'
import copyIcon from '@/assets/img/device-detail/copy.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { copyText } from '@/platform/clipboard'
import type { DeviceDetailInfo } from '@/services/endpoints/devices.records'
import { Colors, touchRoom } from '@/theme/index'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import { MISSING } from '@/utils/number'
import { statusFacts } from './statusFacts'

interface Props extends DeviceDetailInfo {
  deviceType: string
}

/** Which device this is and how it is. */
export function DeviceStatusHeader({ deviceType, ...device }: Props) {
  const status = DEVICE_STATISTIC_STATUS_MAP[device.deviceStatusInfo?.statisticStatus ?? '']
  return (
    <View style={styles.header}>
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.name}>
          {device.deviceName ?? MISSING}
        </Text>
        {status && (
          <>
            <View style={[styles.dot, { backgroundColor: status.color }]} />
            <Text style={[styles.status, { color: status.color }]}>{status.label}</Text>
          </>
        )}
      </View>
      {deviceType === 'inverter' && device.code && <SerialNumber code={device.code} />}
      <View style={styles.facts}>
        {statusFacts(deviceType, device).map(({ name, value, color }, place) => (
          <View key={name} style={[styles.fact, place % 2 === 0 ? styles.wide : styles.narrow]}>
            <Text style={styles.label}>{name}：</Text>
            <TextToast style={[styles.value, { color }]}>{value}</TextToast>
          </View>
        ))}
      </View>
    </View>
  )
}

function SerialNumber({ code }: { code: string }) {
  const toast = useToast()
  const copy = async () => {
    await copyText(code)
    toast('复制成功', SHORT)
  }
  return (
    <Pressable role="button" aria-label="复制序列号" onPress={copy} style={[styles.serial, touchRoom(4)]}>
      <Text style={styles.label}>序列号：</Text>
      <Text numberOfLines={1} style={styles.code}>
        {code}
      </Text>
      <Image source={copyIcon} fadeDuration={0} style={styles.copy} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  header: { marginTop: 29, marginBottom: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  name: { flex: 1, marginRight: 12, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: Colors.txtDark },
  dot: { width: 4, height: 4, marginRight: 6, borderRadius: 2 },
  status: { fontSize: 16, lineHeight: 24, fontWeight: 'bold' },
  serial: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  code: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  copy: { width: 12, height: 12, marginLeft: 6 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 6, marginTop: 6 },
  fact: { flexDirection: 'row' },
  wide: { width: '58%' },
  narrow: { width: '42%' },
  value: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
