/** The stations with a guarantee, and how far the month is. */
export interface GuaranteeScope {
  stationIds?: (string | number)[] | null
  elapsedDays?: number | null
  totalDays?: number | null
}

/** A number, or one written as text. */
type Count = number | string | null

/** How a PV system does against what was guaranteed for it; in "2.0" a whole station. */
export interface Guarantee {
  /** Under which its curves are asked for. */
  stationId: string | number
  stationName?: string | null
  /** First and last day of the period. */
  periodStartTime?: string | null
  periodEndTime?: string | null
  /** kWh; what is guaranteed counts for the whole month, or the whole period. */
  monthActualE?: Count
  monthGuaranteeE?: Count
  periodActualE?: Count
  periodGuaranteeE?: Count
  monthElapsedDays?: Count
  monthTotalDays?: Count
  periodElapsedDays?: Count
  periodTotalDays?: Count
}

/** A station under a guarantee. In "2.0" it has the figures itself, in "3.0" its systems have them. */
export interface GuaranteedStation extends Partial<Guarantee> {
  id: string | number
  projectName?: string | null
  systemList?: Guarantee[] | null
}

/** kWh of a day or a month. */
export interface GuaranteePoint {
  /** The month, or the day. */
  month?: string | null
  actualE?: number | null
  guaranteeE?: number | null
  /** Of days alone. */
  theoreticalE?: number | null
}

export interface GuaranteeSeries {
  /** Its days. */
  currentMonth?: GuaranteePoint[] | null
  /** Its months. */
  currentPeriod?: GuaranteePoint[] | null
}
