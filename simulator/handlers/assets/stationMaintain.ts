import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { spanAround } from '../../world/calendar'
import { dateText, dayOf, momentAt } from '../../world/clock'
import { devicesOf } from '../../world/devices'
import { gatesOf, isRegulated } from '../../world/gates'

const { stationMaintain } = groups['2.0']

function gateOf({ station, text }: Call) {
  const gates = gatesOf(station())
  const place = gates.findIndex(({ id }) => id === text('nodeId'))
  const gate = gates[place]
  if (!gate) throw failure('A0404', '关口不存在')
  return { gate, place, count: gates.length }
}

serve(stationMaintain.powerFactorStations, ({ stations, text }) => ({
  dataList: stations
    .filter(({ name, systems }) => name.includes(text('name')) && systems.some(({ type }) => type === 'DistributedPV'))
    .map((station) => {
      const running = station.systems.filter(({ phase }) => phase === 'InService')
      return {
        id: station.id,
        name: station.name,
        isInPowerFactorWhite: isRegulated(station),
        productTime: running.length > 0 ? dateText(dayOf(Math.min(...running.map(({ since }) => since)))) : null,
      }
    }),
}))

/** The gates are the same in all months. */
serve(
  stationMaintain.nodeList,
  ({ station }) => ({ dataList: gatesOf(station()).map(({ id, name }) => ({ id, name })) }),
  { ignores: ['monthDate'] },
)

/** The gates of a site share its inverters. */
serve(stationMaintain.getEstimateInverters, (call) => {
  const { place, count } = gateOf(call)
  const inverters = call
    .station()
    .systems.filter(({ type }) => type === 'DistributedPV')
    .flatMap((system) => devicesOf(system))
    .filter((_, index) => index % count === place)
  return {
    inverterNum: inverters.length,
    avgRatedPower: inverters.reduce((sum, { ratedPower }) => sum + ratedPower / inverters.length, 0),
  }
})

serve(stationMaintain.getPowerFactorElectricity, (call) => {
  const month = spanAround(dayOf(momentAt(`${call.text('monthDate')}-01 00:00:00`)), 'month')
  const reading = call.world.gates.read(gateOf(call).gate, month)
  return {
    monthConsumeElectricity: reading && round(reading.active),
    monthReactiveElectricity: reading && round(reading.reactive),
    monthPowerFactor: reading?.powerFactor,
  }
})
