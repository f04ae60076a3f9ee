import type { StationSystem } from '@/services/endpoints/stations.records'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { entriesOf } from '@/utils/entriesOf'

export interface RunItem {
  key: string
  label?: string
  /** Without one, the item stands for the power that the whole site uses. */
  system?: StationSystem
}

/** What the user may watch at a station. */
export function runItems(systems: readonly StationSystem[], mayShow: (componentId: string) => boolean): RunItem[] {
  const permitted = entriesOf(systems).filter(({ systemType }) =>
    mayShow(systemType === SYSTEM_TYPE_ENUM.DistributedPV ? 'Station_Tab_Run_Pv' : 'Station_Tab_Run_Storage'),
  )
  return [
    ...(mayShow('Station_Tab_Run_Energy') ? [{ key: 'power-use', label: '用能' }] : []),
    ...permitted.map((system) => ({ key: String(system.systemId), label: system.systemName, system })),
  ]
}

/** The system that was asked for, where it is among the items, else the first. */
export const itemToOpen = (items: readonly RunItem[], systemId?: string) =>
  items.find(({ key }) => key === systemId) ?? items[0]
