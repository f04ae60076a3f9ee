/*
 * Lays out the detail page of a storage device as one scrolling column: head, live alarm, basic
 * facts, then whatever sections the caller passes as children. The device request is made outside
 * and handed in, and its one state feeds both the head and the basic facts. The alarm section gets
 * only an endpoint and the id, because it loads by itself.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { StatusBackground } from '@/components/device/StatusBackground'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import type { StorageDevice } from '@/services/endpoints/storage.records'
import type { RequestState } from '@/services/useRequest'
import { token } from '@/theme/index'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import type { Plate } from './plates'
import { StorageBasicInfo } from './StorageBasicInfo'
import { type StorageDeviceHead, StorageDeviceInfo } from './StorageDeviceInfo'
import { type StorageAlarms, StorageLiveAlarm } from './StorageLiveAlarm'

/**
 * Extends the head's own props, so whatever the page does not pick out by name lands in `head` and
 * goes on to StorageDeviceInfo unchanged.
 */
interface Props<Device> extends StorageDeviceHead {
  id: string | number
  /** For the device. */
  request: RequestState<Device>
  onRetry: () => void
  alarms: StorageAlarms
  /**
   * Has to cope with absent fields, since it is typed for a partial device.
   */
  plate: (device: Partial<Device>) => Plate
  /** What only its kind has. */
  children: ReactNode
}

/** The page of any storage device: which one it is, how it is and what is written on it. */
export function StorageDevicePage<Device extends StorageDevice>({
  request,
  onRetry,
  id,
  alarms,
  plate,
  children,
  ...head
}: Props<Device>) {
  // The outer `data` belongs to the request and the inner one to its answer. Both may be missing,
  // so the sections below must accept an undefined device.
  const device = request.data?.data
  // Shared by two frames, so a retry in either one calls the same `onRetry` and renews both.
  const frame = { request, onRetry }
  return (
    <PageContainer title="设备详情" headerTransparent safeAreaShown>
      <StatusBackground statusStr={DEVICE_STATISTIC_STATUS_MAP[device?.deviceStatus?.statisticStatus ?? '']?.en} />
      <ScrollView style={styles.page} contentContainerStyle={styles.sections}>
        <LoadFrame {...frame}>
          <StorageDeviceInfo device={device} {...head} />
        </LoadFrame>
        <StorageLiveAlarm endpoint={alarms} id={id} />
        <LoadFrame {...frame}>
          <StorageBasicInfo plate={plate} device={device} />
        </LoadFrame>
        {children}
      </ScrollView>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  sections: { paddingHorizontal: token.space.large, paddingVertical: 40 },
})
