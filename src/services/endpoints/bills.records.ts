/** How the stations of the tenant run now. */
export interface RunOverview {
  normalNum?: number
  offlineNum?: number
  abnormalNum?: number
  /** kWh */
  todayElectricity?: number
}
