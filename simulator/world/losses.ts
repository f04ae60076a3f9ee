import type { Span } from './calendar'
import { DUST } from './cleaning'
import { WEAK_STRING } from './incidents'
import type { System } from './stations'
import type { World } from './world'

/** What is left of the output of an inverter with a weak string. */
const LEFT = 0.95

/** kWh that PV systems did not give, because of dust and of strings that had fallen out. */
export function lossesOf(
  { energy, incidents, condition }: Pick<World, 'energy' | 'incidents' | 'condition'>,
  systems: readonly System[],
  span: Span,
) {
  const weak = [...incidents.since(span.from, span.to)].filter(
    ({ name, system }) => name === WEAK_STRING && systems.includes(system),
  )
  const strings = weak.flatMap(({ devices, start, end }) =>
    devices.map((device) => condition.energyOf('generation', device, { from: start, to: Math.min(end, span.to) })),
  )
  return {
    dust: DUST * energy.read('generation', systems, span),
    strings: (1 / LEFT - 1) * strings.reduce((sum, given) => sum + given, 0),
  }
}
