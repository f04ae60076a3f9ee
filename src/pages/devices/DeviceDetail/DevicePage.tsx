import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { StatusBackground } from '@/components/device/StatusBackground'
import { PageContainer } from '@/components/page/PageContainer'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { usePull } from '@/hooks/usePull'
import type { DeviceStatusInfo } from '@/services/endpoints/devices.records'
import { Colors } from '@/theme/index'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'

interface Props {
  status?: DeviceStatusInfo
  /** The last refresh went wrong. */
  failed: boolean
  load: () => Promise<unknown>
  children: ReactNode
}

/** The frame of a device's page: the light behind its head tells how the device is. */
export function DevicePage({ status, failed, load, children }: Props) {
  const pull = usePull(load)
  return (
    <PageContainer title="设备详情" headerTransparent backgroundColor={Colors.bgLight}>
      <StatusBackground statusStr={DEVICE_STATISTIC_STATUS_MAP[status?.statisticStatus ?? '']?.en} />
      <MyScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshControl={<MyRefreshControl {...pull} failed={failed} />}
      >
        {children}
      </MyScrollView>
    </PageContainer>
  )
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } })
