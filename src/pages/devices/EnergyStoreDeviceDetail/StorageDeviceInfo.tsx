import { StyleSheet, View } from 'react-native'
import { CopyButton } from '@/components/basic/CopyButton'
import { RowInfo } from '@/components/basic/RowInfo'
import { TextScale } from '@/components/text/TextScale'
import type { StorageDeviceStatus } from '@/services/endpoints/storage.records'
import { scaleFont } from '@/theme/index'
import {
  DEVICE_COMMUNICATE_STATUS_MAP,
  DEVICE_STATISTIC_STATUS_MAP,
  STANDARD_RUNNING_STATUS_MAP,
} from '@/utils/codes/status'

export interface StorageDeviceHead {
  name?: string
  /** A battery system does not tell whether it is online. */
  communicates?: boolean
  /** What a cabinet is set to do. */
  strategy?: string
}

interface Props extends StorageDeviceHead {
  device?: { deviceCode?: string; deviceStatus?: StorageDeviceStatus | null }
}

/** Which device this is and how it is. */
export function StorageDeviceInfo({ name, device, communicates = true, strategy }: Props) {
  const { deviceCode, deviceStatus } = device ?? {}
  const status = DEVICE_STATISTIC_STATUS_MAP[deviceStatus?.statisticStatus ?? '']
  const communication = DEVICE_COMMUNICATE_STATUS_MAP[deviceStatus?.communicateStatus ?? '']
  const running = STANDARD_RUNNING_STATUS_MAP[deviceStatus?.standardRunningStatus ?? '']
  return (
    <View>
      <View style={styles.head}>
        <TextScale role="heading" scale="title" size="large" numberOfLines={1} style={styles.name}>
          {name}
        </TextScale>
        {status && (
          <TextScale scale="title" color={status.color}>
            · {status.label}
          </TextScale>
        )}
      </View>
      <RowInfo
        label="序列号"
        value={deviceCode}
        suffixIcon={deviceCode ? <CopyButton text={deviceCode} label="复制序列号" /> : null}
      />
      <View style={styles.states}>
        {communicates && (
          <RowInfo
            label="通讯状态"
            value={deviceStatus ? communication?.label : ''}
            color={communication?.color}
            style={styles.half}
          />
        )}
        <RowInfo label="运行状态" value={running?.label} style={communicates && styles.half} />
      </View>
      {strategy && <RowInfo label="运行策略" value={strategy} style={styles.strategy} />}
    </View>
  )
}

const styles = StyleSheet.create({
  // The name has its place before it is known.
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: scaleFont(28) },
  name: { flex: 1 },
  states: { flexDirection: 'row' },
  half: { width: '50%' },
  strategy: { paddingRight: 8 },
})
