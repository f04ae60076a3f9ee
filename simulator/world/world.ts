import { Assessment } from './assessment'
import { Bills } from './bills'
import { Clock } from './clock'
import { Energy } from './energy'
import { Incidents } from './incidents'
import { type Account, type Interest, People } from './people'
import { quiet } from './prompts'
import { rolls } from './random'
import { type Station, StationBuilder } from './stations'
import { Tasks } from './tasks'

export interface WorldOptions {
  /** The time that the world's clock shows when it begins. */
  now?: Date | string | number
  seed?: number
  stations?: number
}

/** Which share of all stations concerns whom. */
const shares: Record<Interest, number> = {
  platform: 1,
  owner: 1,
  maintainer: 0.7,
  builder: 0.6,
  bank: 0.5,
  investor: 0.08,
  none: 0,
}

/**
 * All that the platform knows. What users do changes it; everything else follows from the seed and the clock, and is
 * worked out when somebody asks.
 */
export class World {
  readonly clock: Clock
  readonly people = new People()
  readonly prompts = { ...quiet }
  readonly stations: readonly Station[]
  readonly energy: Energy
  readonly incidents: Incidents
  readonly tasks: Tasks
  readonly bills: Bills
  readonly assessment: Assessment
  private readonly concerns = new Map<Interest, readonly Station[]>()

  constructor({ now, seed = 1, stations = 40 }: WorldOptions = {}) {
    this.clock = new Clock(now)
    const builder = new StationBuilder(seed, this.clock)
    this.stations = Array.from({ length: stations }, (_, index) => builder.station(index))
    this.energy = new Energy(seed)
    this.incidents = new Incidents(seed, this.clock, this.stations)
    this.tasks = new Tasks(seed, this.clock, this.incidents)
    this.bills = new Bills(seed, this.clock, this.energy)
    this.assessment = new Assessment(seed)
    const roll = rolls(seed, 'interest')
    for (const [interest, share] of Object.entries(shares))
      this.concerns.set(
        interest as Interest,
        this.stations.filter(({ index }) => roll(index, interest.length) < share),
      )
  }

  /** The stations that a user may see. */
  stationsOf({ interest }: Account): readonly Station[] {
    return this.concerns.get(interest) ?? []
  }
}
