import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { spanAround } from '../../world/calendar'
import { dateOf, dayOf, momentAt, monthText } from '../../world/clock'
import { monthPriceTemplate } from '../../world/prices'
import { spansOf } from './price'

const { electrovalence } = groups['2.0']

/** The system whose prices count for its station: where it has one, that on the roof. */
function pricedSystem(call: Call) {
  const { systems } = call.station()
  const system = systems.find(({ type }) => type === 'DistributedPV') ?? systems[0]
  if (!system) throw failure('A0404', '电价不存在')
  return system
}

/** Prices are known until the end of the year. */
serve(electrovalence.timeRange, (call) => ({
  startDate: monthText(dayOf(pricedSystem(call).since)).replace('-', '/'),
  endDate: `${dateOf(call.world.clock.today()).year}/12`,
}))

serve(electrovalence.template, (call) => {
  const system = pricedSystem(call)
  const month = spanAround(dayOf(momentAt(`${call.text('queryDate').replace('/', '-')}-01 00:00:00`)), 'month')
  const { own, hours, fedIn, discount } = monthPriceTemplate(system, month)
  return {
    priceList: own.map(({ period, price }) => ({ type: period, price })),
    pricePeriodList: spansOf(hours),
    outPrice: fedIn,
    priceRatio: discount,
  }
})
