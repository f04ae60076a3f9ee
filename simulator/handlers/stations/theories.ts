import { groups } from '@/services/endpoints/groups'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { wholeSpans } from '../../world/calendar'
import { DAY, HOUR, MINUTE, momentAt, startOf, timeText } from '../../world/clock'
import type { Meter } from '../../world/energy'
import { percent } from '../../world/tags'

const { theories } = groups['2.0']

serve(theories.electricityCurves, (call) => {
  const { clock, energy } = call.world
  const wanted = call.list('stationIds').map(String)
  const range = { from: momentAt(call.text('beginDate')), to: momentAt(call.text('endDate')) }
  const days = wholeSpans(clock, 'day', range)
  return {
    dataList: call.stations
      .filter(({ id }) => wanted.includes(id))
      .map(({ systems }) => {
        const curve = (valueIn: (read: (meter: Meter) => number) => number) =>
          days.map((day) => ({
            dateTime: timeText(day.from),
            value: round(valueIn((meter) => energy.read(meter, systems, day))),
          }))
        return {
          theoreticalElectricityCurves: curve((read) => read('theoretical')),
          realElectricityCurves: curve((read) => read('generation')),
          achievingRateCurves: curve((read) => percent(read('generation'), read('theoretical'))),
        }
      }),
  }
})

const STEP = 5 * MINUTE

/** Of yesterday, which is over. */
serve(theories.powers, (call) => {
  const { clock, energy } = call.world
  const { place, systems } = call.station('station_id')
  const midnight = startOf(clock.today() - 1)
  const moments = Array.from({ length: DAY / STEP }, (_, index) => midnight + index * STEP)
  const curve = (valueAt: (moment: number) => number) =>
    moments.map((moment) => ({ dateTime: timeText(moment), value: round(valueAt(moment)) }))
  const power = (meter: Meter) =>
    curve((moment) => (energy.read(meter, systems, { from: moment - STEP, to: moment }) * HOUR) / STEP)
  return {
    theoreticalPowerCurves: power('theoretical'),
    realPowerCurves: power('generation'),
    irradianceCurves: curve((moment) => energy.irradiance(place, moment)),
  }
})
