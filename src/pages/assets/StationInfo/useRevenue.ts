import { useLoad } from '@/hooks/useLoad'
import { usePull } from '@/hooks/usePull'
import { bothRequests } from '@/services/bothRequests'
import { useApi } from '@/services/useApi'

/** All that the page tells of a station. Without one nothing is asked for. */
export function useRevenue(stationId?: string) {
  const { appVersion, stationinfo, tabHome } = useApi()
  const about = (params: object) => (stationId ? params : null)

  const [days, loadDays] = useLoad(stationinfo.today, about({ stationId, beforeTodayCount: 6 }))
  const [summary, loadSummary] = useLoad(appVersion.total, about({ stationId }))
  const [selfUse, loadSelfUse] = useLoad(appVersion.selfUse, about({ stationId, offset: '0' }))
  const [identity, loadIdentity] = useLoad(tabHome.stationPriority, about({ id: stationId }))

  const load = async () => {
    const outcomes = await Promise.all([loadDays(), loadSummary(), loadSelfUse(), loadIdentity()])
    return !outcomes.includes(false)
  }
  const tenantIdentity = identity.data?.data?.tenantIdentity
  return {
    days: days.data?.data?.dataList,
    summary: summary.data?.data ?? {},
    selfUse: selfUse.data?.data?.dataList ?? undefined,
    /** Whether the user may see how far the station has paid for itself; not known at first. */
    seesReturn:
      !stationId || identity.data ? tenantIdentity === 'owner' || tenantIdentity === 'platformManager' : undefined,
    requests: { days, summary, month: bothRequests(summary, selfUse), return: bothRequests(identity, summary) },
    load,
    pull: usePull(load),
  }
}
