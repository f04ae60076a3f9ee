import type { PriceGroup } from '@/services/endpoints/bills.records'
import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { spanAround } from '../../world/calendar'
import { type Day, dateText, dayOf, HOUR, momentAt, startOf, timeText } from '../../world/clock'
import { monthPriceTemplate, type PeriodPrice, type PriceTemplate, priceTemplate } from '../../world/prices'
import { INVESTOR_SHARE } from '../../world/statements'
import { type System, siteAt } from '../../world/stations'
import type { TariffHours } from '../../world/tariffs'

const { price } = groups['3.0']

function systemOf({ stations, text }: Call): System {
  const system = siteAt(stations, text('systemId'))
  if (!system) throw failure('A0404', '系统不存在')
  return system
}

/** The day that a text like "2026-05-12" names; a month stands for its first one. */
const dayNamed = (text: string): Day => dayOf(momentAt(`${`${text}-01`.slice(0, 10)} 00:00:00`))

export const spansOf = (hours: readonly TariffHours[]) =>
  hours.map(({ from, to, period }) => {
    const time = (hour: number) => (hour === 24 ? '24:00:00' : timeText(startOf(0) + hour * HOUR).slice(11))
    return { type: period, startTime: time(from), endTime: time(to) }
  })

function answer({ type }: System, { own, grid, hours, discount, fedIn }: PriceTemplate) {
  const group = (all: readonly PeriodPrice[], categoryCode?: string, priceRatio?: number): PriceGroup => ({
    categoryCode,
    priceInfoList: all.map(({ period, price }) => ({ periodType: period, price, priceRatio })),
    periodTimeList: spansOf(hours),
  })
  return {
    emcPriceList:
      type === 'DistributedPV'
        ? [group(own, 'PVConsumption', discount)]
        : type === 'Ess_Station'
          ? [group(own, 'StorageDisCharge'), group(own, 'StorageCharge')]
          : [],
    costPrice: group(grid),
    gridPrice: fedIn === undefined ? null : { priceInfoList: [{ periodType: 'flat', price: fedIn }] },
    allocateInfoList:
      type === 'Ess_Station'
        ? [
            { allocateType: 'investor', rate: INVESTOR_SHARE },
            { allocateType: 'powerUser', rate: round(1 - INVESTOR_SHARE) },
          ]
        : [],
  }
}

serve(price.monthDetail, (call) => {
  const system = systemOf(call)
  return answer(system, monthPriceTemplate(system, spanAround(dayNamed(call.text('date')), 'month')))
})

serve(price.dayDetail, (call) => {
  const system = systemOf(call)
  return answer(system, priceTemplate(system, dayNamed(call.text('date'))))
})

/** The days of a month on which the system worked. */
serve(price.scope, (call) => {
  const system = systemOf(call)
  const month = spanAround(dayNamed(call.text('date')), 'month')
  const [first, last] = [
    dayOf(Math.max(month.from, system.since)),
    Math.min(dayOf(month.to) - 1, call.world.clock.today()),
  ]
  return {
    dataList: Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => ({
      validDate: dateText(first + index),
      isSpecial: priceTemplate(system, first + index).isSpecial,
    })),
  }
})
