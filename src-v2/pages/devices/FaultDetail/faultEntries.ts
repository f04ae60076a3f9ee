import type {
  FaultyInverter,
  SafetyHazardV2,
  StationFaultsV2,
  StationWarning,
} from '@/services/endpoints/devices.records'
import { entriesOf } from '@/utils/entriesOf'

export enum FaultType {
  stationWarning = 1,
  safetyAlarm = 2,
  inverterAlarm = 3,
}

export type FaultEntry =
  | ({ faultType: FaultType.stationWarning } & StationWarning)
  | ({ faultType: FaultType.safetyAlarm } & SafetyHazardV2)
  | ({ faultType: FaultType.inverterAlarm } & FaultyInverter)

/** All that the platform tells, as one list. */
export function entriesIn(faults?: StationFaultsV2 | null): FaultEntry[] {
  const { warningDetail, safetyHazardAlarmList, inverterList } = faults ?? {}
  return [
    ...entriesOf([warningDetail]).map((entry) => ({ ...entry, faultType: FaultType.stationWarning }) as const),
    ...entriesOf(safetyHazardAlarmList).map((entry) => ({ ...entry, faultType: FaultType.safetyAlarm }) as const),
    ...entriesOf(inverterList).map((entry) => ({ ...entry, faultType: FaultType.inverterAlarm }) as const),
  ]
}
