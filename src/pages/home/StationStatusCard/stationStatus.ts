import type { AbnormalSystem, StationStatusOverview } from '@/services/endpoints/home.records'
import { StationStatusEnum } from '@/utils/codes/status/enums'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

export type TroubleKey = keyof NonNullable<StationStatusOverview['abnormalSystemSummary']>

/** Under which name the platform lists the systems behind a station status. */
export const statuAndPropertyMap: Readonly<Record<number, TroubleKey>> = {
  [StationStatusEnum.FAILURE]: 'powerFaultSystems',
  [StationStatusEnum.ABNORMAL]: 'commFailureSystems',
  [StationStatusEnum.INEFFICIENT]: 'lowEfficiencySystems',
  [StationStatusEnum.RISK]: 'safetyHazardSystems',
}

export interface StationGroup {
  stationId: AbnormalSystem['stationId']
  stationName: string
  stations: AbnormalSystem[]
}

/** Systems of one station stand together, where the first of them stood. */
export function mergeStations(systems: readonly AbnormalSystem[]): StationGroup[] {
  const groups = new Map<string, StationGroup>()
  for (const system of entriesOf(systems)) {
    const { stationId, stationName } = system
    const key = `${stationId}-${stationName}`
    const group = groups.get(key) ?? { stationId, stationName, stations: [] }
    group.stations.push(system)
    groups.set(key, group)
  }
  return [...groups.values()]
}

const parts = [
  { unit: '天', seconds: 86_400 },
  { unit: '小时', seconds: 3600 },
  { unit: '分', seconds: 60 },
  { unit: '秒', seconds: 1 },
]

/** From the first to the last part that says something: 90 seconds read 1分30秒. */
export function convertSeconds(duration: number): string {
  let rest = Number(duration) || 0
  const counts = parts.map(({ seconds }) => {
    const count = Math.floor(rest / seconds)
    rest -= count * seconds
    return count
  })
  const first = counts.findIndex(Boolean)
  const last = counts.findLastIndex(Boolean)
  if (first < 0) return MISSING
  return parts
    .map(({ unit }, index) => `${counts[index]}${unit}`)
    .slice(first, last + 1)
    .join('')
}
