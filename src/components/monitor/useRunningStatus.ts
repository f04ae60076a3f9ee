import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import type { MonitorProps } from './types'

export type RunningStatus = ReturnType<typeof useRunningStatus>

/** Whether the station is in service, and how its devices are. */
export function useRunningStatus({ stationId, status }: MonitorProps) {
  const [request, loadStatus] = useLoad(useApi().stationDetail.status, stationId && !status ? { stationId } : null)
  const load = () => void loadStatus()
  return { status: request.data?.data ?? status, request, load }
}
