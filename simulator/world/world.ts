import { Clock } from './clock'
import { People } from './people'
import { quiet } from './prompts'

export interface WorldOptions {
  now?: Date | string | number
  seed?: number
  stations?: number
}

/** All that the platform knows. What users do changes it; everything else follows from the seed and the clock. */
export class World {
  readonly clock: Clock
  readonly people = new People()
  readonly prompts = { ...quiet }

  constructor({ now }: WorldOptions = {}) {
    this.clock = new Clock(now)
  }
}
