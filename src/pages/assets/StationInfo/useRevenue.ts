import { SHORT, useToast } from '@/components/dialog/useToast'
import { useLoad } from '@/hooks/useLoad'
import { usePull } from '@/hooks/usePull'
import { bothRequests } from '@/services/bothRequests'
import { useApi } from '@/services/useApi'

/** All that the page tells of a station. Without one nothing is asked for. */
export function useRevenue(stationId?: string) {
  const { appVersion, stationinfo, tabHome } = useApi()
  const toast = useToast()
  // Who pulls the page down is told; all else is asked for again without a word.
  const tell = (reason: string) => {
    if (pull.refreshing) toast(reason, SHORT)
  }
  const about = (params: object) => (stationId ? params : null)

  const [days, loadDays] = useLoad(stationinfo.today, about({ stationId, beforeTodayCount: 6 }), tell)
  const [summary, loadSummary] = useLoad(appVersion.total, about({ stationId }), tell)
  const [selfUse, loadSelfUse] = useLoad(appVersion.selfUse, about({ stationId, offset: '0' }), tell)
  const [identity, loadIdentity] = useLoad(tabHome.stationPriority, about({ id: stationId }), tell)

  const load = async () => {
    const outcomes = await Promise.all([loadDays(), loadSummary(), loadSelfUse(), loadIdentity()])
    return !outcomes.includes(false)
  }
  const pull = usePull(load)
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
    pull,
  }
}
