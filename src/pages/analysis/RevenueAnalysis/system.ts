import { useLoad } from '@/hooks/useLoad'
import type { StationSystem } from '@/services/endpoints/stations.records'
import { useApi } from '@/services/useApi'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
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

/** The system that is analysed. */
export interface AnalysedSystem {
  systemId: string
  systemType: `${SYSTEM_TYPE_ENUM}`
  productionTime?: string
}

export type TabKey = 'profitAnalysis' | 'electricAnalysis'

const types: Record<string, Record<TabKey, DetailType>> = {
  [SYSTEM_TYPE_ENUM.DistributedPV]: { profitAnalysis: 'pvProfitDetail', electricAnalysis: 'pvEDetail' },
  [SYSTEM_TYPE_ENUM.EssStation]: { profitAnalysis: 'storageProfitDetail', electricAnalysis: 'storageEDetail' },
}

export const requestTypeOf = ({ systemType }: AnalysedSystem, tab: TabKey) =>
  types[systemType]?.[tab] ?? 'pvProfitDetail'

/** Without a wish, the earnings. */
export const tabOf = (type = 'Profit'): TabKey => (type.includes('Profit') ? 'profitAnalysis' : 'electricAnalysis')

/** What was asked for says more surely than anything else which kind of system it is. */
const kindOf = ({ type, systemType }: RevenueAnalysisParams) =>
  (type ? type.startsWith('storage') : systemType === SYSTEM_TYPE_ENUM.EssStation)
    ? SYSTEM_TYPE_ENUM.EssStation
    : SYSTEM_TYPE_ENUM.DistributedPV

/** The first that earns something: a station may also have charging piles. */
function firstOf(systems?: readonly StationSystem[]): AnalysedSystem | undefined {
  for (const { systemId, systemType, productionTime } of entriesOf(systems))
    if (systemId && systemType && types[systemType]) return { systemId: String(systemId), systemType, productionTime }
  return undefined
}

/** The named system; of a station alone, its first one. */
export function useSystem(params: RevenueAnalysisParams) {
  const { stationId, systemId, productionTime } = params
  const [request, load] = useLoad(useApi().stationHome.basic, systemId || !stationId ? null : { stationId })
  const system = systemId
    ? { systemId, systemType: kindOf(params), productionTime }
    : firstOf(request.data?.data?.systemList)
  const isUnknown = !system && (!stationId || request.data !== undefined)
  return { system, isUnknown, failed: request.error !== undefined && !request.loading, load }
}
