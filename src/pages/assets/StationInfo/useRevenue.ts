import { SHORT, useToast } from '@/components/dialog/useToast'
import type { RequestType } from '@/components/revenue/metrics'
import { useLoad } from '@/hooks/useLoad'
import { usePull } from '@/hooks/usePull'
import { usePvSystem } from '@/hooks/usePvSystem'
import { useApi } from '@/services/useApi'
import type { RequestState } from '@/services/useRequest'

/** Two requests behind one card. */
const both = (one: RequestState<unknown>, other: RequestState<unknown>) => ({
  data: one.data && other.data,
  loading: one.loading || other.loading,
  error: one.error ?? other.error,
})

/** What the revenue analysis begins with: a PV system month by month, or a whole station. */
function analysisOf(stationId: string | undefined, { isNeeded, system }: ReturnType<typeof usePvSystem>) {
  if (!isNeeded) return stationId ? { id: stationId } : undefined
  if (!system) return undefined
  const { systemId, systemType, productionTime } = system
  return {
    stationId,
    systemId: String(systemId),
    systemType,
    productionTime,
    type: 'pvProfitDetail' satisfies RequestType,
    selectPoint: 'm',
  }
}

/** All that the page tells of a station. Without one nothing is asked for. */
export function useRevenue(stationId?: string) {
  const { appVersion, stationinfo, tabHome } = useApi()
  const toast = useToast()
  const tell = (reason: string) => toast(reason, SHORT)
  const about = (params: object) => (stationId ? params : null)

  const [days, loadDays] = useLoad(stationinfo.today, about({ stationId, beforeTodayCount: 6 }), tell)
  const [summary, loadSummary] = useLoad(appVersion.total, about({ stationId }), tell)
  const [selfUse, loadSelfUse] = useLoad(appVersion.selfUse, about({ stationId, offset: '0' }), tell)
  const [identity, loadIdentity] = useLoad(tabHome.stationPriority, about({ id: stationId }), tell)
  const pv = usePvSystem(stationId)

  const load = async () => {
    const outcomes = await Promise.all([loadDays(), loadSummary(), loadSelfUse(), loadIdentity(), pv.load()])
    return !outcomes.includes(false)
  }
  const tenantIdentity = identity.data?.data?.tenantIdentity
  return {
    days: days.data?.data?.dataList,
    summary: summary.data?.data,
    selfUse: selfUse.data?.data?.dataList,
    /** Whether the user may see how far the station has paid for itself; not known at first. */
    seesReturn:
      !stationId || identity.data ? tenantIdentity === 'owner' || tenantIdentity === 'platformManager' : undefined,
    /** Params of the revenue analysis, as soon as there is something to analyse. */
    analysis: analysisOf(stationId, pv),
    requests: { days, summary, month: both(summary, selfUse), return: both(identity, summary) },
    load,
    pull: usePull(load),
  }
}
