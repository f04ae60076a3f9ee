import { Image, StyleSheet, View } from 'react-native'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { RowInfo } from '@/components/basic/RowInfo'
import { Text } from '@/components/text/Text'
import type { DeviceMessageInfo } from '@/services/endpoints/messages.records'
import { Colors } from '@/theme'
import { DEVICE_CODE_MAP } from '@/utils/codes/device'
import { exceptionTypeMap } from '@/utils/codes/trouble'
import { briefDuration } from '@/utils/convert'
import { MISSING } from '@/utils/number'

/** The devices that suffer from one event, and what to do about it. */
export function EventGroupCard({ alarms }: { alarms: readonly DeviceMessageInfo[] }) {
  const [first] = alarms
  return (
    <View style={styles.card}>
      {alarms.map((alarm, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a device may have had the same alarm twice
        <DeviceItem key={index} messageInfo={alarm} />
      ))}
      <GradientSectionTitle label="可能原因" customStyle={styles.heading} />
      <Text style={styles.text}>{first?.cause || MISSING}</Text>
      <GradientSectionTitle label="解决方法" customStyle={styles.heading} />
      <Text style={styles.text}>{first?.solution || MISSING}</Text>
    </View>
  )
}

function DeviceItem({ messageInfo }: { messageInfo: DeviceMessageInfo }) {
  const { deviceTemplateCode, deviceName, title, exceptionType, occurTimeStr, durationMills } = messageInfo
  const icon = DEVICE_CODE_MAP[deviceTemplateCode ?? '']?.listIcon
  const influence = exceptionTypeMap[exceptionType ?? '']
  return (
    <View style={styles.device}>
      <View style={styles.nameRow}>
        {icon && <Image source={icon} fadeDuration={0} style={styles.icon} />}
        <Text style={styles.name}>{deviceName || MISSING}</Text>
      </View>
      <View style={styles.facts}>
        <RowInfo label="告警名称" value={title} />
        <RowInfo label="影响范围" value={influence} color="danger" boldValue={Boolean(influence)} />
        <RowInfo label="发生时间" value={occurTimeStr} />
        <RowInfo
          label="持续时长"
          value={durationMills ? briefDuration(durationMills) : MISSING}
          color="danger"
          boldValue={Boolean(durationMills)}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { padding: 16, paddingBottom: 0, borderRadius: 8, backgroundColor: Colors.white },
  device: {
    marginBottom: 16,
    paddingBottom: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderLight,
  },
  nameRow: { flexDirection: 'row', gap: 8 },
  icon: { width: 20, height: 20 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.blue },
  facts: { marginLeft: 28 },
  heading: { marginBottom: 8 },
  text: { marginBottom: 16, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
