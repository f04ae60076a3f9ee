import type { Span } from './calendar'
import { type Day, dayOf } from './clock'
import type { System } from './stations'
import {
  DISCOUNT,
  gridPrice,
  isHoliday,
  type Period,
  periods,
  type TariffHours,
  tariffHours,
  tariffOf,
} from './tariffs'

export interface PeriodPrice {
  period: Period
  /** 元/kWh */
  price: number
}

/** What electricity costs around a system on one day. Its bills have the same prices. */
export interface PriceTemplate {
  /** Between the system's owner and the site. */
  own: PeriodPrice[]
  /** The part of the grid's price that the site pays for the system's electricity. */
  discount: number
  grid: PeriodPrice[]
  /** For what a PV system feeds into the grid. */
  fedIn?: number
  hours: readonly TariffHours[]
  /** The hours are others than usual in this month. */
  isSpecial: boolean
}

const discountOf = ({ type }: System) => (type === 'DistributedPV' ? DISCOUNT : 1)

export const priceOf = (system: System, period: Period) =>
  Number((gridPrice(system.station.place, period) * discountOf(system)).toFixed(6))

export function priceTemplate(system: System, day: Day): PriceTemplate {
  const { place } = system.station
  return {
    own: periods.map((period) => ({ period, price: priceOf(system, period) })),
    discount: discountOf(system),
    grid: periods.map((period) => ({ period, price: gridPrice(place, period) })),
    ...(system.type === 'DistributedPV' ? { fedIn: tariffOf(place).fedIn } : {}),
    hours: tariffHours(place)(day),
    isSpecial: isHoliday(day),
  }
}

/** The template of a month is that of its usual days. */
export function monthPriceTemplate(system: System, month: Span) {
  let day = dayOf(month.from)
  while (isHoliday(day)) day++
  return priceTemplate(system, day)
}
