import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { StatusBackground } from '@/components/device/StatusBackground'
import { PageContainer } from '@/components/page/PageContainer'
import type { StorageDeviceStatus } from '@/services/endpoints/storage.records'
import { token } from '@/theme/index'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'

interface Props {
  status?: StorageDeviceStatus | null
  children: ReactNode
}

/** The frame of the page of any storage device. */
export const StorageDevicePage = ({ status, children }: Props) => (
  <PageContainer title="设备详情" headerTransparent safeAreaShown>
    <StatusBackground statusStr={DEVICE_STATISTIC_STATUS_MAP[status?.statisticStatus ?? '']?.en} />
    <ScrollView style={styles.page} contentContainerStyle={styles.sections}>
      {children}
    </ScrollView>
  </PageContainer>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  sections: { paddingHorizontal: token.space.large, paddingVertical: 40 },
})
