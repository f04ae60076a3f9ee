import type { Clock } from './clock'
import type { Interest } from './people'
import { rolls } from './random'
import { type Station, StationBuilder } from './stations'

/** The share of the first stations that concerns a user. */
const shares: Record<Interest, number> = {
  platform: 1,
  owner: 1,
  maintainer: 0.7,
  builder: 0.6,
  bank: 0.5,
  investor: 0.08,
  none: 0,
}

/** All stations: whoever plans one, builds it or gives it up does so here. */
export class Estate {
  /** Those that run or are being built. */
  readonly stations: Station[]
  /** Those for which a loan is asked and nothing is built, the newest first. */
  readonly planned: Station[]
  private readonly builder: StationBuilder
  private readonly concerns: ReadonlyMap<string, Station[]>

  constructor(
    seed: number,
    private readonly clock: Clock,
    count: number,
  ) {
    this.builder = new StationBuilder(seed, clock)
    this.stations = Array.from({ length: count }, () => this.builder.station())
    this.planned = Array.from({ length: Math.ceil(count / 4) }, () => this.builder.station({}))
    const roll = rolls(seed, 'interest')
    const concerned = (share: number) => this.stations.filter(({ index }) => roll(index, 100 * share) < share)
    this.concerns = new Map(Object.entries(shares).map(([interest, share]) => [interest, concerned(share)]))
  }

  /** The stations that concern a user. */
  of(interest: Interest): readonly Station[] {
    return this.concerns.get(interest) ?? []
  }

  plan(told: Partial<Station>): Station {
    const station = this.builder.station({ signed: this.clock.now(), ...told })
    this.planned.unshift(station)
    return station
  }

  /** Answers whether there was such a plan: what is built, or given up already, stays as it is. */
  giveUp(station: Station) {
    const isPlanned = this.planned.includes(station)
    if (isPlanned) this.planned.splice(this.planned.indexOf(station), 1)
    return isPlanned
  }

  /** What was only planned is there, for all but those who own others. */
  build(station: Station) {
    if (!this.giveUp(station)) return
    this.stations.push(station)
    for (const [interest, stations] of this.concerns)
      if (interest !== 'investor' && interest !== 'none') stations.push(station)
  }
}
