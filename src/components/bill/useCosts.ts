import { groups } from '@/services/endpoints/groups'
import { useRequest } from '@/services/useRequest'
import type { CostSettings } from './CostModal'
import { itemsOf, settingsOf } from './cost/items'

/** For a `CostModal`: finds the costs of a station, and saves them. */
export function useCosts(stationId: string | number) {
  const { investRewards, cost } = groups['3.0'].profitOverview
  const [, read] = useRequest(investRewards)
  const [, send] = useRequest(cost)
  return {
    load: async () => settingsOf((await read({ stationId })).data?.costItems),
    save: (costs: CostSettings) => send({ stationId, costItems: itemsOf(costs) }),
  }
}
