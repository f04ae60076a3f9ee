import type { PfGridNode } from './monitoring.records'

export interface PowerFactorStationGroup {
  adjustStationCount?: number | null
  allStationCount?: number | null
  stationIdList?: (string | number)[] | null
}

/** The stations by their power factor in one month: in need of attention, normal, and unknown. */
export type PowerFactorMonthOverview = Partial<
  Record<'riskCount' | 'noRiskCount' | 'noPfCount', PowerFactorStationGroup | null>
>

/** The power factor of a station in one month. */
export interface PowerFactorMonthRecord {
  stationId: string | number
  stationAliasName?: string | null
  /** Its inverters keep the power factor up. */
  isInWhitelist?: boolean | null
  /** The power factor that the grid asks for. */
  pfEvaluation?: number | null
  pfAdjustGridNodeBoList?: PfGridNode[] | null
}
