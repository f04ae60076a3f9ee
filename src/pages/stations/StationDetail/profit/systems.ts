import type { StationSystem } from '@/services/endpoints/stations.records'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'

/** What the profit tab looks at: all systems of a station together, or one of a kind. */
export const SYSTEM_TYPE = { OverView: 'OverView', ...SYSTEM_TYPE_ENUM } as const
export type SystemType = `${(typeof SYSTEM_TYPE)[keyof typeof SYSTEM_TYPE]}`

export interface SystemOption {
  /** Empty for the overview. */
  systemId: string
  systemType: SystemType
  label?: string
  productionTime?: string
}

const overview: SystemOption = { systemId: '', systemType: SYSTEM_TYPE.OverView, label: '概览' }

/** The overview and all systems; a single system stands for the whole station. */
export function optionsOf(systems: readonly StationSystem[]): SystemOption[] {
  const known = systems.filter(({ systemId }) => systemId)
  const options = known.map(
    ({ systemId, systemType, systemName, productionTime }): SystemOption => ({
      systemId: String(systemId),
      // Of an unknown kind as little is told as of a charging station.
      systemType: systemType ?? SYSTEM_TYPE.ChargingStation,
      label: systemName,
      productionTime,
    }),
  )
  return options.length === 1 ? options : [overview, ...options]
}

/** The system with an id, or what stands first: a station may have lost the one that is asked for. */
export const optionAt = (options: readonly SystemOption[], systemId = '') =>
  options.find((option) => option.systemId === systemId) ?? options[0] ?? overview
