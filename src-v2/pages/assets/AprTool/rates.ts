import type { AprStation } from '@/services/endpoints/assets.records'
import { shareOf } from '@/utils/number'

export interface RatedStation extends AprStation {
  /** The yield in percent of the highest one in the list. */
  rate?: number
}

export function withRates(stations: AprStation[]): RatedStation[] {
  const highest = Math.max(0, ...stations.map(({ yearYield }) => Number(yearYield) || 0))
  return stations.map((station) => ({ ...station, rate: Math.round(100 * shareOf(station.yearYield, highest)) }))
}

/** Where a station stands, and how large it is. */
export function tagsOf({ location, powerCapacity }: NonNullable<AprStation['station']>): string[] {
  const { adm1, adm2 } = location ?? {}
  const watts = Number(powerCapacity) || 0
  return [
    ...(adm1 && adm2 ? [`${adm1}·${adm2}`] : []),
    ...(watts > 0 ? [watts < 1000 ? `${watts}W` : `${Math.round(watts / 1000)}kW`] : []),
  ]
}
