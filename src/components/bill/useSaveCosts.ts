import { SHORT, useToast } from '@/components/dialog/useToast'
import { groups } from '@/services/endpoints/groups'
import { useRequest } from '@/services/useRequest'
import { reasonOf } from '@/utils/failures'
import type { CostSettings } from './CostModal'
import { itemsOf } from './cost/items'

/** For the `onFinish` of a `CostModal`: saves the costs of a station. The user is told of a failure, and the sheet stays open. */
export function useSaveCosts(stationId: string | number) {
  const toast = useToast()
  const [, send] = useRequest(groups['3.0'].profitOverview.cost)
  return async (costs: CostSettings) => {
    try {
      await send({ stationId, costItems: itemsOf(costs) })
    } catch (error) {
      toast(reasonOf(error), SHORT)
      throw error
    }
  }
}
