/** 元, kWh, or percent of the energy used where it was made. */
export type DailyCurveType = 'profit' | 'elec' | 'selfUse'

export interface DailyCurvePoint {
  /** A date. */
  dateTime: string
  value?: number | null
}

/** Figures of a station for each of some days, in the asked kinds. */
export interface StationDailyCurves {
  dataList?: { type: DailyCurveType; dataList?: DailyCurvePoint[] }[]
}
