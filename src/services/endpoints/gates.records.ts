import type { PfGridNode } from './monitoring.records'
import type { PageResult } from './paging'

/** The power factor of a gate in a month. */
export type PfNodeMonthDetail = Pick<PfGridNode, 'pf' | 'isRisk' | 'message' | 'hoverMessage'>

export interface PfCurvePoint {
  /** "YYYY-MM", or "YYYY-MM-DD" when a single month is asked for. */
  time: string
  value?: number | null
}

/** A gate's power factor over some months. */
export interface PfCurveData {
  /** As it is, with what inverters improve. */
  pfList?: PfCurvePoint[]
  /** As it would be without them; only where they do. */
  pfBeforeList?: PfCurvePoint[]
}

/** How inverters improved the power factor of a gate in a month, or on a day. */
export interface PfAdjustRecord {
  /** A date. */
  month?: string
  /** kVarh */
  generateReactiveTotal?: number | null
  pfBefore?: number | null
  pf?: number | null
}

/** `globalMessage` says why there is none. */
export type PfAdjustRecords = PageResult<PfAdjustRecord> & { globalMessage?: string | null }
