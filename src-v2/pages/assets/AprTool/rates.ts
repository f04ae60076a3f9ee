import type { AprStation } from '@/services/endpoints/assets.records'
import { s2n, shareOf } from '@/utils/number'

export interface RatedStation extends AprStation {
  /** The yield in percent of the highest one in the list. */
  rate?: number
}

export function withRates(stations: AprStation[]): RatedStation[] {
  const yields = stations.map(({ yearYield }) => s2n(yearYield) ?? 0)
  const highest = Math.max(0, ...yields)
  return stations.map((station, index) => ({ ...station, rate: Math.round(100 * shareOf(yields[index], highest)) }))
}

/** Where a station stands, and how large it is. */
export function tagsOf({ location, powerCapacity }: Partial<NonNullable<AprStation['station']>>): string[] {
  const { adm1, adm2 } = location ?? {}
  const watts = Number(powerCapacity) || 0
  return [
    ...(adm1 && adm2 ? [`${adm1}·${adm2}`] : []),
    ...(watts > 0 ? [watts < 1000 ? `${watts}W` : `${Math.round(watts / 1000)}kW`] : []),
  ]
}
