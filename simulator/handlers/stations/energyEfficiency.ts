import { groups } from '@/services/endpoints/groups'
import { figure, round } from '../../http/figures'
import { serve } from '../../http/routes'
import { type Span, spanAround, wholeSpans } from '../../world/calendar'
import { dayOf, momentAt } from '../../world/clock'
import { highestLoad, loadPrice, TRANSFORMER_PRICE, transformersOf } from '../../world/peaks'
import { curveOf } from './curves'

const { energyEfficiency } = groups['3.0']

/** From "2026-05". */
const monthAt = (month: string): Span => spanAround(dayOf(momentAt(`${month}-01 00:00:00`)), 'month')

serve(energyEfficiency.overview, ({ world, station, text }) => {
  const site = station('station_id')
  const { after: load } = highestLoad(world.energy, site, monthAt(text('month')))
  const price = loadPrice(site)
  const transformers = transformersOf(site)
  return {
    capacityBasicFee: TRANSFORMER_PRICE * transformers,
    stationProjCap: 1000 * transformers,
    // Nobody knows the load of a month without data.
    ...(load > 0 && {
      demandBasicFee: price && round(price * load),
      unifiedMetricList: [figure('costLoadPower', 1000 * load)],
    }),
  }
})

const tags = ['ep', 'selfUseE', 'epTotal', 'epPeak', 'epTotalPeak', 'eTotal', 'selfUseRate']

serve(energyEfficiency.electricityCurve, ({ world, station, text }) => {
  const { systems } = station('stationId')
  const days = wholeSpans(world.clock, 'day', { ...monthAt(text('month')), to: monthAt(text('month')).to - 1 })
  return { unifiedMetricCurvesList: tags.map((tag) => curveOf(world, tag, systems, days)) }
})
