import type { PerWorkspace } from './types'

export interface StationRules {
  /** Where the user waits for what a command does to the inverters of a station. */
  afterCommand: 'StationDetail' | 'DeviceList'
}

export const station: PerWorkspace<StationRules> = {
  '3.0': { afterCommand: 'StationDetail' },
  '2.0': { afterCommand: 'DeviceList' },
}
