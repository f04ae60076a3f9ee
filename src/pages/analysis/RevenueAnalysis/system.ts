import { useLoad } from '@/hooks/useLoad'
import type { StationSystem } from '@/services/endpoints/stations.records'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import type { DetailType } from './details'

export interface RevenueAnalysisParams {
  /** The station, in "2.0". All else is for "3.0". */
  id?: string
  stationId?: string
  systemId?: string
  systemType?: string
  /** What is shown first. */
  type?: string
  /** Since when the system has run. */
  productionTime?: string
  /** "d" begins with days, "m" with months, all else with years. */
  selectPoint?: string
}

export type TabKey = 'profitAnalysis' | 'electricAnalysis'

/** What is asked for of a system; charging piles earn nothing. */
export const requestTypes = {
  DistributedPV: { profitAnalysis: 'pvProfitDetail', electricAnalysis: 'pvEDetail' },
  Ess_Station: { profitAnalysis: 'storageProfitDetail', electricAnalysis: 'storageEDetail' },
} satisfies { [Type in NonNullable<StationSystem['systemType']>]?: Record<TabKey, DetailType> }

export interface AnalysedSystem {
  systemId: string
  systemType: keyof typeof requestTypes
  productionTime?: string
}

/** Without a wish, the earnings. */
export const tabOf = (type?: string): TabKey =>
  !type || String(type).includes('Profit') ? 'profitAnalysis' : 'electricAnalysis'

/** What is to be shown tells the kind of the system, or else its type. */
const isStorage = ({ type, systemType }: RevenueAnalysisParams) =>
  type ? String(type).startsWith('storage') : systemType === 'Ess_Station'

function firstOf(systems?: readonly StationSystem[]): AnalysedSystem | undefined {
  for (const systemType of ['DistributedPV', 'Ess_Station'] as const) {
    const system = entriesOf(systems).find((each) => each.systemId && each.systemType === systemType)
    if (system) return { systemId: String(system.systemId), systemType, productionTime: system.productionTime }
  }
  return undefined
}

/** The named system; of a station alone, its first PV system, or else its first storage. */
export function useSystem(params: RevenueAnalysisParams) {
  const { stationId, systemId, productionTime } = params
  const [request, load] = useLoad(useApi().stationHome.basic, systemId || !stationId ? null : { stationId })
  const system: AnalysedSystem | undefined = systemId
    ? { systemId, systemType: isStorage(params) ? 'Ess_Station' : 'DistributedPV', productionTime }
    : firstOf(request.data?.data?.systemList)
  const isUnknown = !system && (!stationId || request.data !== undefined)
  return { system, isUnknown, request, load }
}
