import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { useLoad } from '@/hooks/useLoad'
import { usePull } from '@/hooks/usePull'
import { usePvSystem } from '@/hooks/usePvSystem'
import { useApi } from '@/services/useApi'
import { useStationRights } from '@/store/useStationRights'
import Monitor from './Monitor'
import type { MonitorProps } from './types'

interface Props extends Pick<MonitorProps, 'stationId' | 'stationName' | 'systemId' | 'systemName'> {
  contentStyle?: StyleProp<ViewStyle>
}

/** How a station runs, as a page to scroll and to pull. It finds out by itself what the monitor wants to know. */
export default function StationMonitor({ contentStyle, ...site }: Props) {
  const { stationId, systemId } = site
  const toast = useToast()
  const [refreshes, setRefreshes] = useState(0)
  const pv = usePvSystem(stationId)
  useStationRights(pv.permissions)
  const [environment, loadEnvironment] = useLoad(
    useApi().efficiency.status,
    stationId ? { stationId } : null,
    (reason) => toast(reason, SHORT),
  )
  const pull = usePull(async () => {
    setRefreshes(refreshes + 1)
    const outcomes = await Promise.all([loadEnvironment(), pv.load()])
    return !outcomes.includes(false)
  })

  const system = systemId ? undefined : pv.system
  if (pv.isNeeded && !systemId && !system) {
    const { data, loading, error } = pv.request
    return data ? <Empty /> : <LoadState failed={!loading && error !== undefined} onRetry={pv.load} />
  }
  return (
    <MyScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentStyle}
      refreshControl={<MyRefreshControl {...pull} />}
    >
      <Monitor {...site} {...system} envMonitorStatus={environment.data?.data?.status} refreshFlag={refreshes} />
    </MyScrollView>
  )
}
