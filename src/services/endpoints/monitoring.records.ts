/** A gate, where a station meets the grid, with its power factor of one month. */
export interface PfGridNode {
  gridNodeId?: string | number
  gridNodeName?: string
  /** Left out where the platform can't tell it. */
  pf?: number | null
  /** The power factor that is asked for. */
  pfBefore?: number | null
  powerFactor?: number | null
  /** A penalty is to be feared. */
  isRisk?: boolean
  message?: string
  hoverMessage?: string
}

export interface PfMonthDetail {
  pfAdjustGridNodeBoList?: PfGridNode[]
  /** The power factor that is asked for at all gates of the station. */
  pfEvaluation?: number | null
}
