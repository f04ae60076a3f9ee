import { useLoad } from '@/hooks/useLoad'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { useApi } from '@/services/useApi'
import type { SystemOption, SystemType } from './systems'

/** What the platform tells of a station, or of its chosen system alone. */
export function useProfitSummaries(stationId: string, { systemId, systemType }: SystemOption, refreshes: number) {
  const { profitOverview, profitSys } = useApi()
  const when = (type: SystemType, params: object) => (systemType === type ? params : null)
  const [overview, loadOverview] = useLoad(profitOverview.overview, when('OverView', { stationId }))
  const [pv, loadPv] = useLoad(profitSys.pv, when('DistributedPV', { systemId }))
  const [ess, loadEss] = useLoad(profitSys.ess, when('Ess_Station', { systemId }))

  // The two that wait load nothing.
  const load = () => Promise.all([loadOverview(), loadPv(), loadEss()])
  useUpdateEffect(() => void load(), [refreshes])
  return {
    data: { overview: overview.data?.data, pv: pv.data?.data, ess: ess.data?.data },
    // A charging station has no summary: nothing is under way.
    request: { OverView: overview, DistributedPV: pv, Ess_Station: ess, Charging_Station: overview }[systemType],
    load,
  }
}
