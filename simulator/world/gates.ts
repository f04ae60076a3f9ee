import { monthOfYesterday, type Span, spanAround } from './calendar'
import { type Clock, DAY, dateOf, dayOf, startOf } from './clock'
import type { Energy } from './energy'
import { between, inTurn, type Roll, rolls } from './random'
import type { Station } from './stations'

/** Where a station is connected to the grid. */
export interface Gate {
  id: string
  name: string
  station: Station
  /** Its part of what the site takes from the grid. */
  share: number
}

export interface GateReading {
  /** kWh */
  active: number
  /** kVarh */
  reactive: number
  powerFactor: number
  /** What it would be if the station's inverters did not help; only where they do. */
  before?: { reactive: number; powerFactor: number }
  isRisk: boolean
}

/** Below this power factor the grid asks for a penalty. */
export const REQUIRED_POWER_FACTOR = 0.9

const COUNTS = [1, 2, 1, 3, 5, 1, 0, 2, 1, 1]
const RARE_COUNTS = [1, 2, 1, 3, 1, 1, 0, 2, 1, 1]

/** To the digits that everybody sees: what reads 0.90 is no risk. */
const factorOf = (active: number, reactive: number) => Number((active / Math.hypot(active, reactive)).toFixed(2))

/** The inverters of some stations keep the power factor up. */
export const isRegulated = ({ index }: Station) => index % 4 === 1

export function gatesOf(station: Station): Gate[] {
  const count = inTurn(station.index < COUNTS.length ? COUNTS : RARE_COUNTS, station.index)
  return Array.from({ length: count }, (_, index) => ({
    id: `${station.id}9${index + 1}`,
    name: `${index + 1}#关口`,
    station,
    share: 1 / count,
  }))
}

export class Gates {
  private readonly roll: Roll
  /** What is over stays as it was. */
  private readonly known = new Map<string, GateReading | undefined>()

  constructor(
    seed: number,
    private readonly clock: Clock,
    private readonly energy: Energy,
  ) {
    this.roll = rolls(seed, 'gate')
  }

  /** What a gate counted on the days of a span that are over. When a meter is changed, once in two years, a month is missing. */
  read(gate: Gate, { from, to }: Span): GateReading | undefined {
    const end = Math.min(to, startOf(this.clock.today()))
    const key = `${gate.id} ${from} ${end}`
    if (!this.known.has(key)) this.known.set(key, this.count(gate, { from, to: end }))
    return this.known.get(key)
  }

  /** The gate of a station with the lowest power factor. */
  worst(station: Station, span = monthOfYesterday(this.clock)): GateReading | undefined {
    return gatesOf(station)
      .flatMap((gate) => this.read(gate, span) ?? [])
      .sort((one, other) => one.powerFactor - other.powerFactor)[0]
  }

  /** Every station is in one group: at risk of a penalty, safe, or without figures. */
  groups(stations: readonly Station[], span = monthOfYesterday(this.clock)) {
    const groups = { risk: [] as Station[], safe: [] as Station[], unknown: [] as Station[] }
    for (const station of stations) {
      const worst = this.worst(station, span)
      groups[worst ? (worst.isRisk ? 'risk' : 'safe') : 'unknown'].push(station)
    }
    return groups
  }

  private count(gate: Gate, { from, to }: Span): GateReading | undefined {
    let [active, reactive] = [0, 0]
    for (let start = from; start < to; start += DAY) {
      const used = gate.share * this.energy.stationTag('ep', gate.station.systems, { from: start, to: start + DAY })
      const ratio = this.reactiveShare(gate, start)
      if (ratio === undefined) continue
      active += used
      reactive += used * ratio
    }
    if (active === 0) return undefined
    const powerFactor = factorOf(active, reactive)
    const unaided = 1.35 * reactive
    return {
      active,
      reactive,
      powerFactor,
      ...(isRegulated(gate.station)
        ? { before: { reactive: unaided, powerFactor: factorOf(active, unaided) } }
        : undefined),
      isRisk: powerFactor < REQUIRED_POWER_FACTOR,
    }
  }

  /** kVarh for each kWh of a day. */
  private reactiveShare(gate: Gate, start: number) {
    const day = dayOf(start)
    const { year, month } = dateOf(day)
    if ((12 * year + month + gate.station.index) % 24 === 0) return undefined
    const first = dayOf(spanAround(day, 'month').from)
    const usual = 0.82 + 0.175 * this.roll(Number(gate.id), first) ** 0.35
    return Math.tan(Math.acos(usual)) * between(0.9, 1.1, this.roll(Number(gate.id), day, 1))
  }
}
