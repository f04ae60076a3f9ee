import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { RefreshContext, useLoad } from '@/hooks/useLoad'
import { usePull } from '@/hooks/usePull'
import { useRenewal } from '@/hooks/useRenewal'
import { useStationRights } from '@/hooks/useStationRights'
import { groups } from '@/services/endpoints/groups'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { entriesOf } from '@/utils/entriesOf'
import { useWorkspace } from '@/workspace/useWorkspace'
import Monitor from './Monitor'
import type { MonitorProps } from './types'

interface Props extends Pick<MonitorProps, 'stationId' | 'stationName' | 'systemId' | 'systemName'> {
  contentStyle?: StyleProp<ViewStyle>
}

/** Where a monitor shows one system, the station tells which there are and what the user may see of them. */
const heads = { '3.0': groups['3.0'].stationHome.basic, '2.0': undefined }

/** How a station runs, as a page to scroll and to pull. It finds out by itself what the monitor wants to know. */
export default function StationMonitor({ contentStyle, ...site }: Props) {
  const { stationId, systemId } = site
  const toast = useToast()
  const endpoint = heads[useWorkspace().id]
  const [head, loadHead] = useLoad(endpoint, endpoint && stationId ? { stationId } : null)
  const { permissions, systemList } = head.data?.data ?? {}
  useStationRights(permissions)
  const [environment, loadEnvironment] = useLoad(
    useApi().efficiency.status,
    stationId ? { stationId } : null,
    (reason) => toast(reason, SHORT),
  )
  const [renewal, renew] = useRenewal()
  const pull = usePull(() =>
    renew(async () => {
      const outcomes = await Promise.all([loadEnvironment(), !endpoint || loadHead()])
      return !outcomes.includes(false)
    }),
  )

  const first = entriesOf(systemList).find(({ systemType }) => systemType === SYSTEM_TYPE_ENUM.DistributedPV)
  if (endpoint && !systemId && !first)
    return head.data ? <Empty style={styles.nothing} /> : <LoadState request={head} onRetry={loadHead} />
  return (
    <MyScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentStyle}
      refreshControl={<MyRefreshControl {...pull} />}
    >
      <RefreshContext value={renewal}>
        <Monitor {...site} {...(!systemId && first)} envMonitorStatus={environment.data?.data?.status} />
      </RefreshContext>
    </MyScrollView>
  )
}

// It may lie on a picture.
const styles = StyleSheet.create({ nothing: { backgroundColor: Colors.transparent } })
