/** When a period of a project is to end, and when it did: "YYYY-MM-DD", or empty. */
export interface PeriodTime {
  id: number | string
  name?: string
  expectTime?: string
  finishTime?: string
}
