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

/** What electricity costs around a system. A period without hours has no price. Its bills have the same prices. */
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

/** The prices of a day and of others that are billed with it. */
export function priceTemplate(system: System, day: Day, billed: readonly Day[] = [day]): PriceTemplate {
  const { place } = system.station
  const hoursOf = tariffHours(place)
  const priced = periods.filter((period) => billed.some((one) => hoursOf(one).some((hours) => hours.period === period)))
  return {
    own: priced.map((period) => ({ period, price: priceOf(system, period) })),
    discount: discountOf(system),
    grid: priced.map((period) => ({ period, price: gridPrice(place, period) })),
    ...(system.type === 'DistributedPV' ? { fedIn: tariffOf(place).fedIn } : {}),
    hours: hoursOf(day),
    isSpecial: isHoliday(day),
  }
}

/** The hours of a month are those of its usual days; its prices are all that its bill may have. */
export function monthPriceTemplate(system: System, { from, to }: Span) {
  const first = dayOf(from)
  const days = Array.from({ length: dayOf(to) - first }, (_, index) => first + index)
  return priceTemplate(system, days.find((day) => !isHoliday(day)) ?? first, days)
}
