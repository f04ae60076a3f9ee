export interface InefficientDetailParams {
  /** The PV system, in "3.0"; of a station alone, its first one. */
  systemId?: string | number
  stationId?: string | number
  stationName?: string
  /** Province and city. */
  address?: string
  /** The thirty days, as "2024-3-5". */
  beginDate?: string
  endDate?: string
}
