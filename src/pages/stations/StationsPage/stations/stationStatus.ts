import type { StationListItem } from '@/services/endpoints/stations.records'
import { StationStatusArray } from '@/utils/codes/status'
import { entriesOf } from '@/utils/entriesOf'
import type { StatusCount } from '../StationStatusChips'

const statusesOf = ({ stationStatusDetail }: StationListItem) => entriesOf(stationStatusDetail?.statusList)

/** How many stations are in each status that occurs. */
export function countStatuses(stations: readonly StationListItem[]): StatusCount[] {
  const counts = new Map<number, number>()
  for (const station of stations)
    for (const code of new Set(statusesOf(station))) counts.set(code, (counts.get(code) ?? 0) + 1)
  return StationStatusArray.flatMap((code) => {
    const count = counts.get(code)
    return count ? { code, count } : []
  })
}

/** The stations in one of the chosen statuses; all where no status is chosen, or none fits. */
export function withStatus(stations: readonly StationListItem[], chosen: readonly number[]) {
  if (StationStatusArray.every((code) => chosen.includes(code))) return stations
  const found = stations.filter((station) => statusesOf(station).some((code) => chosen.includes(code)))
  return found.length > 0 ? found : stations
}
