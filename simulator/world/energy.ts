import type { Span } from './calendar'
import { dayOf, HOUR, MINUTE, type Moment, startOf } from './clock'
import type { Commands } from './commands'
import { Demand } from './demand'
import { deviceCount } from './devices'
import type { Place } from './places'
import { Rhythm } from './rhythm'
import { Sky } from './sky'
import type { Station, System, SystemType } from './stations'
import { tags } from './tags'
import { tariffHours, tariffOf } from './tariffs'

/** The owner of the roof pays less for the sun's electricity than for the grid's. */
const DISCOUNT = 0.85

/** What is left of the electricity that a storage took in. */
const EFFICIENCY = 0.9

/** Storages never run quite empty. */
const RESERVE = 0.06

/** Full hours in which a charging station is used on a working day. */
const PILE_HOURS = 2

/** The rhythms of a place. Every system there follows them in its own size. */
function rhythmsOf(place: Place, sky: Sky, demand: Demand) {
  const prices = tariffHours(place)
  const sun = new Rhythm((day) => sky.sunshine(place, day))
  const usedSun = new Rhythm((day) => {
    const curve = sky.sunshine(place, day)
    const share = demand.use(place, day)
    return (hour) => share * curve(hour)
  })
  const charging = new Rhythm((day) => demand.charging(place, day))
  const discharging = new Rhythm((day) => demand.discharging(place, day))
  return {
    sun,
    usedSun,
    usedSunWorth: usedSun.priced(prices),
    charging,
    chargingCost: charging.priced(prices),
    discharging,
    dischargingWorth: discharging.priced(prices),
    work: new Rhythm((day) => demand.work(place, day)),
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
  pileOutput: (system: System, { work }: Rhythms): Parts => [[sizeAs('Charging_Station', system) * PILE_HOURS, work]],
}

export type Meter = keyof typeof meters

/** Reads the meters of systems over any span of time. */
export class Energy {
  private readonly places = new Map<number, Rhythms>()
  readonly sky: Sky
  private readonly demand: Demand

  constructor(
    seed: number,
    private readonly commands: Commands,
  ) {
    this.sky = new Sky(seed)
    this.demand = new Demand(seed)
  }

  read(meter: Meter, systems: readonly System[], { from, to }: Span) {
    let sum = 0
    for (const system of systems) {
      const start = Math.max(from, system.since)
      for (const [size, rhythm] of meters[meter](system, this.rhythms(system.station.place)))
        if (size !== 0) sum += size * (rhythm.between(start, to) - this.missed(system, rhythm, start, to))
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

  /** A figure that the platform keeps under a tag. */
  tag(name: string, systems: readonly System[], span: Span) {
    const figure = tags[name]
    if (!figure) throw new Error(`No figure is kept under the tag "${name}".`)
    return figure((meter) => this.read(meter, systems, span))
  }

  /** What the sites have used since they belong to the platform, from whichever source. */
  consumption(stations: readonly Station[], { from, to }: Span) {
    return stations.reduce((sum, { consumption, place, systems }) => {
      const since = Math.min(...systems.map((system) => system.since))
      return sum + consumption * this.rhythms(place).work.between(Math.max(from, since), to)
    }, 0)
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

  private rhythms(place: Place) {
    let rhythms = this.places.get(place.code)
    if (!rhythms) {
      rhythms = rhythmsOf(place, this.sky, this.demand)
      this.places.set(place.code, rhythms)
    }
    return rhythms
  }
}
