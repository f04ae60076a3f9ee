/** A station whose inverters could raise its power factor. */
export interface PfStationOption {
  id: string | number
  name: string
  /** They do so already. */
  isInPowerFactorWhite?: boolean
  /** A date; missing until the station is in operation. */
  productTime?: string | null
}

/** A gate of a station to the grid. */
export interface PfNodeOption {
  id: string | number
  name: string
}

/** The inverters behind a gate. */
export interface PfInverterEstimate {
  inverterNum?: number | null
  /** W of one of them */
  avgRatedPower?: number | null
}

/** What a gate counted in a month. */
export interface PfMonthElectricity {
  /** kWh */
  monthConsumeElectricity?: number | null
  /** kVarh */
  monthReactiveElectricity?: number | null
  monthPowerFactor?: number | null
}
