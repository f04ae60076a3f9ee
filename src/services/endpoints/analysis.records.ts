import type { MetricValue } from './metric'
import type { MetricCurve } from './profit.records'

/** What a park pays each month for being able to take power at all. */
export interface EnergyEfficiencyOverview {
  /** 元, when the highest load of the month is billed. */
  demandBasicFee?: number | null
  /** 元, when the transformers are billed. */
  capacityBasicFee?: number | null
  /** W of all transformers. */
  stationProjCap?: number | null
  /** With the highest load of the month under "costLoadPower", in W. */
  unifiedMetricList?: MetricValue[]
}

export interface UnifiedMetricCurves {
  unifiedMetricCurvesList?: MetricCurve[]
}
