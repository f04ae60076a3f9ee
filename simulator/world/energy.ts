import type { Day, Moment } from './clock'
import { Demand } from './demand'
import type { Place } from './places'
import { Rhythm } from './rhythm'
import { Sky } from './sky'
import type { Station, System, SystemType } from './stations'
import { pricesOf, tariffOf } from './tariffs'

/** The owner of the roof pays less for the sun's electricity than for the grid's. */
const DISCOUNT = 0.85

/** What is left of the electricity that a storage took in. */
const EFFICIENCY = 0.9

/** Full hours in which a charging station is used on a working day. */
const PILE_HOURS = 2

/** The rhythms of a place. Every system there follows them in its own size. */
function rhythmsOf(place: Place, sky: Sky, demand: Demand) {
  const prices = (day: Day) => pricesOf(place, day)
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

export interface Span {
  from: Moment
  to: Moment
}

/** Reads the meters of systems over any span of time. */
export class Energy {
  private readonly places = new Map<number, Rhythms>()
  private readonly sky: Sky
  private readonly demand: Demand

  constructor(seed: number) {
    this.sky = new Sky(seed)
    this.demand = new Demand(seed)
  }

  read(meter: Meter, systems: readonly System[], { from, to }: Span) {
    let sum = 0
    for (const system of systems) {
      const start = Math.max(from, system.since)
      for (const [size, rhythm] of meters[meter](system, this.rhythms(system.station.place)))
        if (size !== 0) sum += size * rhythm.between(start, to)
    }
    return sum
  }

  /** What the sites use, from whichever source. */
  consumption(stations: readonly Station[], { from, to }: Span) {
    return stations.reduce((sum, { consumption, place }) => {
      return sum + consumption * this.rhythms(place).work.between(from, to)
    }, 0)
  }

  /** How full the storages of a place are, from 0 to 1. */
  charge(place: Place, { from, to }: Span) {
    const { charging, discharging } = this.rhythms(place)
    return charging.between(from, to) - discharging.between(from, to)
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
