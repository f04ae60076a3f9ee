import { useLoad } from '@/hooks/useLoad'
import type { EssSystemProfit, ProfitOverview, PvSystemProfit } from '@/services/endpoints/profit.records'
import { useApi } from '@/services/useApi'
import type { RequestState } from '@/services/useRequest'
import type { SystemOption, SystemType } from './systems'

type Summary = RequestState<ProfitOverview | PvSystemProfit | EssSystemProfit>

/** What the platform tells of a station, or of its chosen system alone. */
export function useProfitSummaries(stationId: string, { systemId, systemType }: SystemOption) {
  const { profitOverview, profitSys } = useApi()
  const when = (type: SystemType, params: object) => (systemType === type ? params : null)
  const [overview, loadOverview] = useLoad(profitOverview.overview, when('OverView', { stationId }))
  const [pv, loadPv] = useLoad(profitSys.pv, when('DistributedPV', { systemId }))
  const [ess, loadEss] = useLoad(profitSys.ess, when('Ess_Station', { systemId }))

  // The two that wait load nothing.
  const load = () => Promise.all([loadOverview(), loadPv(), loadEss()])
  const requests: { [Type in SystemType]?: Summary } = { OverView: overview, DistributedPV: pv, Ess_Station: ess }
  return {
    data: { overview: overview.data?.data, pv: pv.data?.data, ess: ess.data?.data },
    // Of a charging station nothing is told, nor asked.
    request: requests[systemType] ?? overview,
    load,
  }
}
