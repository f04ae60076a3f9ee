import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CopyButton } from '@/components/basic/CopyButton'
import { type CommandResult, CommandResultBanner } from '@/components/control/CommandResultBanner'
import { InverterControlButton } from '@/components/control/InverterControlButton'
import { RenewedWith } from '@/components/page/RenewedWith'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import type { DeviceDetailInfo } from '@/services/endpoints/devices.records'
import { checkPermission } from '@/store/checkPermission'
import { Colors, columnOf } from '@/theme/index'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import { MISSING } from '@/utils/number'
import { statusFacts } from './statusFacts'

interface Props extends DeviceDetailInfo {
  deviceType: string
}

/** Which device this is and how it is; whoever may switches it on or off here. */
export function DeviceStatusHeader({ deviceType, ...device }: Props) {
  const { code, thingId, deviceStatusInfo } = device
  const name = device.deviceName || MISSING
  const [result, setResult] = useState<CommandResult>()
  const mayControl = checkPermission('InverterControllerDevice')
  const status = DEVICE_STATISTIC_STATUS_MAP[deviceStatusInfo?.statisticStatus ?? '']
  return (
    <View style={styles.header}>
      <CommandResultBanner result={result} containerStyle={styles.result} />
      <View style={styles.titleRow}>
        <Text role="heading" numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {status && (
          <>
            <View style={[styles.dot, { backgroundColor: status.color }]} />
            <Text style={[styles.status, { color: status.color }]}>{status.label}</Text>
          </>
        )}
      </View>
      <View>
        {deviceType === 'inverter' && !!code && <SerialNumber code={code} />}
        <View style={[styles.facts, mayControl && styles.besideControl]}>
          {statusFacts(deviceType, device).map(({ name: label, value, color }, place) => (
            <View key={label} style={[styles.fact, place % 2 === 0 ? styles.wide : styles.narrow]}>
              <Text style={styles.label}>{label}：</Text>
              <TextToast style={[styles.value, { color }]}>{value}</TextToast>
            </View>
          ))}
        </View>
        {mayControl && thingId && code && (
          <RenewedWith answer={deviceStatusInfo}>
            <InverterControlButton
              thingId={thingId}
              code={code}
              name={name}
              containerStyle={styles.control}
              handleMessage={setResult}
            />
          </RenewedWith>
        )}
      </View>
    </View>
  )
}

const SerialNumber = ({ code }: { code: string }) => (
  <View style={styles.serial}>
    <Text style={styles.label}>序列号：</Text>
    <View style={styles.number}>
      <CopyButton text={code} label="复制序列号">
        <Text numberOfLines={1} style={styles.code}>
          {code}
        </Text>
      </CopyButton>
    </View>
  </View>
)

const styles = StyleSheet.create({
  header: { marginTop: 29 },
  result: { marginHorizontal: 0 },
  titleRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  name: { flex: 1, marginRight: 12, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: Colors.txtDark },
  dot: { width: 4, height: 4, marginRight: 6, borderRadius: 2 },
  status: { fontSize: 16, lineHeight: 24, fontWeight: 'bold' },
  serial: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 0, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  number: { flexShrink: 1 },
  code: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 6, marginTop: 6 },
  fact: { flexDirection: 'row' },
  wide: { width: columnOf(100, 58) },
  narrow: { width: columnOf(100, 42) },
  besideControl: { marginRight: 54 },
  control: { position: 'absolute', right: 0, bottom: 0 },
  value: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
