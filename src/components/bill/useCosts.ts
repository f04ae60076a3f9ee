import { groups } from '@/services/endpoints/groups'
import { useRequest } from '@/services/useRequest'
import { isUnanswered } from '@/utils/failures'
import type { CostSettings } from './CostModal'
import { itemsOf, settingsOf } from './cost/items'

/**
 * For a `CostModal`: finds the costs of a station, and saves them. `refresh` renews what the page tells of them; it learns
 * whether they are saved for certain.
 */
export function useCosts(stationId: string | number, refresh: (areSaved: boolean) => unknown) {
  const { investRewards, cost } = groups['3.0'].profitOverview
  const [, read] = useRequest(investRewards)
  const [, send] = useRequest(cost)
  return {
    load: async () => settingsOf((await read({ stationId })).data?.costItems),
    save: async (costs: CostSettings) => {
      try {
        await send({ stationId, costItems: itemsOf(costs) })
      } catch (reason) {
        // They may be saved all the same.
        if (isUnanswered(reason)) void refresh(false)
        throw reason
      }
      void refresh(true)
    },
  }
}
