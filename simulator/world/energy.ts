import type { Span } from './calendar'
import { type Day, dayOf, HOUR, MINUTE, type Moment, startOf } from './clock'
import type { Commands } from './commands'
import { Demand } from './demand'
import { deviceCount } from './devices'
import type { Place } from './places'
import { type DayCurve, Rhythm } from './rhythm'
import { normalSunshine, Sky } from './sky'
import type { Station, System, SystemType } from './stations'
import { stationTags, type Tags, tags } from './tags'
import { DISCOUNT, type Period, tariffHours, tariffOf } from './tariffs'

/** What is left of the electricity that a storage took in. */
const EFFICIENCY = 0.9

/** Storages never run quite empty. */
const RESERVE = 0.06

/** What builders and maintainers promised that a system makes of the usual sun. */
const GUARANTEED_PERFORMANCE = 0.74

/** The rhythms of a place, whole or in one tariff period. Every system there follows them in its own size. */
function rhythmsOf(place: Place, sky: Sky, demand: Demand, period?: Period) {
  const tariff = tariffHours(place)
  const hours = (day: Day) => tariff(day).filter((part) => !period || part.period === period)
  const energy = (curveOf: (day: Day) => DayCurve) => {
    const rhythm = new Rhythm(curveOf)
    return period ? rhythm.priced((day) => hours(day).map((part) => ({ ...part, price: 1 }))) : rhythm
  }
  const money = (curveOf: (day: Day) => DayCurve) => new Rhythm(curveOf).priced(hours)

  const usedSun = (day: Day): DayCurve => {
    const curve = sky.sunshine(place, day)
    const share = demand.use(place, day)
    return (hour) => share * curve(hour)
  }
  const normalSun = (day: Day): DayCurve => {
    const whole = normalSunshine(place, day, 1)
    return (hour) => (whole * hour) / 24
  }
  const charging = (day: Day) => demand.charging(place, day)
  const discharging = (day: Day) => demand.discharging(place, day)
  return {
    sun: energy((day) => sky.sunshine(place, day)),
    normalSun: energy(normalSun),
    usedSun: energy(usedSun),
    usedSunWorth: money(usedSun),
    charging: energy(charging),
    chargingCost: money(charging),
    discharging: energy(discharging),
    dischargingWorth: money(discharging),
    work: energy((day) => demand.work(place, day)),
  }
}

type Rhythms = ReturnType<typeof rhythmsOf>
type Parts = [size: number, rhythm: Rhythm][]

const sizeAs = (type: SystemType, system: System) => (system.type === type ? system.capacity * system.performance : 0)
const pv = (system: System) => sizeAs('DistributedPV', system)
const usedPv = (system: System) => pv(system) * system.ownUse
const storage = (system: System) => sizeAs('Ess_Station', system)

/** What the meters of a system count: electricity in kWh, money in 元. */
const meters = {
  generation: (system: System, { sun }: Rhythms): Parts => [[pv(system), sun]],
  selfUse: (system: System, { usedSun }: Rhythms): Parts => [[usedPv(system), usedSun]],
  fedIn: (system: System, { sun, usedSun }: Rhythms): Parts => [
    [pv(system), sun],
    [-usedPv(system), usedSun],
  ],
  selfUseProfit: (system: System, { usedSunWorth }: Rhythms): Parts => [[usedPv(system) * DISCOUNT, usedSunWorth]],
  fedInProfit(system: System, rhythms: Rhythms): Parts {
    const { fedIn } = tariffOf(system.station.place)
    return meters.fedIn(system, rhythms).map(([size, rhythm]) => [size * fedIn, rhythm])
  },
  charge: (system: System, { charging }: Rhythms): Parts => [[storage(system), charging]],
  discharge: (system: System, { discharging }: Rhythms): Parts => [[storage(system) * EFFICIENCY, discharging]],
  chargeCost: (system: System, { chargingCost }: Rhythms): Parts => [[storage(system), chargingCost]],
  dischargeProfit: (system: System, { dischargingWorth }: Rhythms): Parts => [
    [storage(system) * EFFICIENCY, dischargingWorth],
  ],
  /** What the sun would give without any loss, and what was promised for usual weather. */
  theoretical: (system: System, { sun }: Rhythms): Parts => [[sizeAs('DistributedPV', system) && system.capacity, sun]],
  guaranteed: (system: System, { normalSun }: Rhythms): Parts => [
    [sizeAs('DistributedPV', system) && system.capacity * GUARANTEED_PERFORMANCE, normalSun],
  ],
  /** A site uses what it takes of its own sun, and always something from the grid. It is counted with its first system. */
  consumption: (system: System, { work, usedSun }: Rhythms): Parts => [
    [system === system.station.systems[0] ? system.station.consumption : 0, work],
    [usedPv(system), usedSun],
  ],
}

export type Meter = keyof typeof meters

/** They stay the same when somebody switches inverters off. */
const steady = new Set<Meter>(['theoretical', 'guaranteed', 'consumption'])

/** Reads the meters of systems over any span of time. */
export class Energy {
  private readonly places = new Map<string, Rhythms>()
  readonly sky: Sky
  private readonly demand: Demand

  constructor(
    seed: number,
    private readonly commands: Commands,
  ) {
    this.sky = new Sky(seed)
    this.demand = new Demand(seed)
  }

  /** Of a whole span, or of the hours in it that belong to a tariff period: the five add up to the whole. */
  read(meter: Meter, systems: readonly System[], { from, to }: Span, period?: Period) {
    let sum = 0
    for (const system of systems) {
      const start = Math.max(from, system.since)
      for (const [size, rhythm] of meters[meter](system, this.rhythms(system.station.place, period)))
        if (size !== 0) {
          const missed = steady.has(meter) ? 0 : this.missed(system, rhythm, start, to)
          sum += size * (rhythm.between(start, to) - missed)
        }
    }
    return sum
  }

  /** What would have come in if nobody had switched inverters off. */
  private missed(system: System, rhythm: Rhythm, from: Moment, to: Moment) {
    return this.commands.stopsIn(system).reduce((sum, stop) => {
      return sum + rhythm.between(Math.max(from, stop.from), Math.min(to, stop.to)) / deviceCount(system)
    }, 0)
  }

  /** W that a system gives now; below zero while a storage is charged. */
  power(system: System, now: Moment) {
    const span = { from: now - 5 * MINUTE, to: now }
    const given = this.read('generation', [system], span) + this.read('discharge', [system], span)
    return (1000 * HOUR * (given - this.read('charge', [system], span))) / (5 * MINUTE)
  }

  /** A figure that the homes know under a tag; rates are in percent. */
  tag(name: string, systems: readonly System[], span: Span) {
    return this.figure(tags, name, systems, span)
  }

  /** A figure that the services of a station know under a tag; rates are fractions. */
  stationTag(name: string, systems: readonly System[], span: Span) {
    return this.figure(stationTags, name, systems, span)
  }

  private figure(known: Tags, name: string, systems: readonly System[], span: Span) {
    const figure = known[name]
    if (!figure) throw new Error(`No figure is kept under the tag "${name}".`)
    return figure((meter, period) => this.read(meter, systems, span, period))
  }

  /** What the sites have used since they belong to the platform, from whichever source. */
  consumption(stations: readonly Station[], span: Span) {
    return stations.reduce((sum, { systems }) => sum + this.read('consumption', systems, span), 0)
  }

  /** Full-power hours that the sun gave. */
  sunOver(place: Place, { from, to }: Span) {
    return this.rhythms(place).sun.between(from, to)
  }

  /** W/m² on the panels. */
  irradiance(place: Place, now: Moment) {
    return (1000 * HOUR * this.sunOver(place, { from: now - 5 * MINUTE, to: now })) / (5 * MINUTE)
  }

  /** Whether the storages of a place take or give anything in a span. */
  storageWorks(place: Place, { from, to }: Span) {
    const { charging, discharging } = this.rhythms(place)
    return charging.between(from, to) + discharging.between(from, to) > 0
  }

  /** How full the storages of a place are, in percent. They begin each day empty but for a reserve. */
  stateOfCharge(place: Place, now: Moment) {
    const { charging, discharging } = this.rhythms(place)
    const midnight = startOf(dayOf(now))
    return 100 * (RESERVE + charging.between(midnight, now) - discharging.between(midnight, now))
  }

  private rhythms(place: Place, period?: Period) {
    const key = `${place.code} ${period}`
    let rhythms = this.places.get(key)
    if (!rhythms) {
      rhythms = rhythmsOf(place, this.sky, this.demand, period)
      this.places.set(key, rhythms)
    }
    return rhythms
  }
}
