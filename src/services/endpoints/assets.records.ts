/** A station whose contract was signed and which its owner has not taken over yet. */
export interface SignedContract {
  stationId: string
  stationName: string
}

/** A station in the user's archive. */
export interface AssetsFileItem {
  stationId: string
  stationName: string
  /** 0 marks the stations that carry the badge. */
  stationForUserType?: number
  /** W */
  powerCapacity?: number
  address?: string
  electricitySalesType?: string
  productionTime?: string | number
}
