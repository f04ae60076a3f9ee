import { type Day, dateOf } from './clock'
import type { Place } from './places'
import type { PricedHours } from './rhythm'

export const periods = ['critical', 'peak', 'flat', 'valley', 'deep'] as const
export type Period = (typeof periods)[number]

export const periodNames: Record<Period, string> = {
  critical: '尖',
  peak: '峰',
  flat: '平',
  valley: '谷',
  deep: '深谷',
}

/** The owner of the roof pays less for the sun's electricity than for the grid's. */
export const DISCOUNT = 0.85

/** Prices of the periods compared with the flat one. */
const RATES: Record<Period, number> = { critical: 1.95, peak: 1.62, flat: 1, valley: 0.45, deep: 0.3 }

type Schedule = readonly (readonly [until: number, period: Period])[]

const usual: Schedule = [
  [7, 'valley'],
  [9, 'flat'],
  [11, 'peak'],
  [13, 'valley'],
  [17, 'flat'],
  [21, 'peak'],
  [24, 'flat'],
]

/** In the hottest and coldest months the evening is dearest. */
const extreme: Schedule = usual.flatMap(([until, period]) =>
  until === 21 ? [[19, 'peak'] as const, [21, 'critical'] as const] : [[until, period] as const],
)

/** Where much sun meets little demand, noon is cheapest. */
const mild: Schedule = usual.map(([until, period]) => [until, until === 13 ? 'deep' : period])

/** On holidays much sun meets closed factories: it is cheap all day long. */
const holiday: Schedule = [
  [8, 'valley'],
  [16, 'deep'],
  [24, 'flat'],
]

const holidays = new Set(['1-1', '5-1', '5-2', '5-3', '10-1', '10-2', '10-3'])

/** Flat price and price of what is fed into the grid, 元/kWh. */
const provinces: Record<string, { flat: number; fedIn: number }> = {
  江苏省: { flat: 0.682, fedIn: 0.391 },
  浙江省: { flat: 0.705, fedIn: 0.4153 },
  上海市: { flat: 0.746, fedIn: 0.4155 },
  安徽省: { flat: 0.651, fedIn: 0.3844 },
  山东省: { flat: 0.672, fedIn: 0.3949 },
  河南省: { flat: 0.638, fedIn: 0.3779 },
  广东省: { flat: 0.723, fedIn: 0.453 },
  湖南省: { flat: 0.694, fedIn: 0.45 },
}

const base = { flat: 0.68, fedIn: 0.39 }

export const tariffOf = ({ province }: Place) => provinces[province] ?? base

export function isHoliday(day: Day) {
  const { month, date } = dateOf(day)
  return holidays.has(`${month}-${date}`)
}

function scheduleOf(day: Day): Schedule {
  if (isHoliday(day)) return holiday
  const { month } = dateOf(day)
  if ([1, 7, 8, 12].includes(month)) return extreme
  return [3, 4, 5, 10].includes(month) ? mild : usual
}

export interface TariffHours extends PricedHours {
  period: Period
}

/** 元/kWh from the grid; a period costs the same all year round. */
export const gridPrice = (place: Place, period: Period) => Number((tariffOf(place).flat * RATES[period]).toFixed(4))

/** The hours of any day at a place with their periods and prices, in order. */
export function tariffHours(place: Place): (day: Day) => readonly TariffHours[] {
  const hoursOf = (schedule: Schedule): TariffHours[] =>
    schedule.map(([to, period], index) => ({
      from: schedule[index - 1]?.[0] ?? 0,
      to,
      period,
      price: gridPrice(place, period),
    }))
  const known = new Map([usual, extreme, mild, holiday].map((schedule) => [schedule, hoursOf(schedule)]))
  return (day) => known.get(scheduleOf(day)) ?? []
}
