import type { PermissionEntry } from '@/services/endpoints/account.records'
import type { Account } from './people'
import type { Station, SystemType } from './stations'

/** What a user may see and do at a station, and what the station needs for it. */
const rights: Readonly<Record<string, SystemType | undefined>> = {
  Station_Tab_Income: undefined,
  Station_Tab_Income_settlementInfo: undefined,
  Station_Tab_Income_CostSetting: undefined,
  Station_Tab_Run: undefined,
  Station_Tab_Run_Pv: 'DistributedPV',
  Station_Tab_Run_PvPowerFactor: 'DistributedPV',
  Station_Tab_Run_Storage: undefined,
  Station_Tab_Run_Energy: undefined,
  Station_Tab_Run_EnergyPowerFactor: undefined,
  Station_Tab_EnergyEfficiency: undefined,
  InverterControllerStation: 'DistributedPV',
}

export const rightsAt = ({ permitted }: Account, { systems }: Station): PermissionEntry[] =>
  Object.entries(rights).map(([componentId, needed]) => ({
    componentId,
    enable: permitted(componentId) && (!needed || systems.some(({ type }) => type === needed)),
  }))
