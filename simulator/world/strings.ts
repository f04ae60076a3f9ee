import type { Clock, Moment } from './clock'
import type { Condition } from './condition'
import type { Device } from './devices'
import { type Incidents, WEAK_STRING } from './incidents'
import type { Account } from './people'

/** A that a PV string gives in full sun, and the share that is left of a weak one. */
const RATED = 12.5
const WEAK = 0.35

/** An input of an inverter with its strings, counted through all inputs. */
export interface Mppt {
  number: number
  strings: { number: number; isOn: boolean }[]
}

/** As built: 5 inputs of 3 strings, to the last of which nothing is connected. */
const built: Mppt[] = Array.from({ length: 5 }, (_, mppt) => ({
  number: mppt + 1,
  strings: [1, 2, 3].map((string) => ({ number: 3 * mppt + string, isOn: 3 * mppt + string < 15 })),
}))

interface Change {
  at: Moment
  by: string
  on: number[]
  off: number[]
}

/** The PV strings of the inverters, as they were built or as users have configured them since. */
export class Strings {
  private readonly saved = new Map<string, Mppt[]>()
  private readonly changes = new Map<string, Change[]>()

  constructor(
    private readonly clock: Clock,
    private readonly incidents: Incidents,
    private readonly condition: Condition,
  ) {}

  of({ id }: Device): readonly Mppt[] {
    return this.saved.get(id) ?? built
  }

  /** To which of so many strings something is connected, as their currents tell. */
  connected(count: number) {
    const live = new Set(built.flatMap(({ strings }) => strings.flatMap(({ number, isOn }) => (isOn ? number : []))))
    return Array.from({ length: count }, (_, index) => ({ number: index + 1, isOn: live.has(index + 1) }))
  }

  configure(inverter: Device, mppts: Mppt[], { name }: Account) {
    const wasOn = this.numbersOn(inverter)
    this.saved.set(inverter.id, mppts)
    const isOn = this.numbersOn(inverter)
    const change = {
      at: this.clock.now(),
      by: name,
      on: isOn.filter((number) => !wasOn.includes(number)),
      off: wasOn.filter((number) => !isOn.includes(number)),
    }
    this.changes.set(inverter.id, [change, ...this.log(inverter)])
  }

  /** The newest change first. */
  log({ id }: Device): readonly Change[] {
    return this.changes.get(id) ?? []
  }

  /** The strings that give too little now. */
  weakIn(inverter: Device): number[] {
    const moment = this.clock.now()
    return this.weakness(inverter, moment)
      .filter(({ from, to }) => from <= moment && moment < to)
      .map(({ string }) => string)
  }

  /** A that a string gave at each of these moments. */
  currents(inverter: Device, string: number, moments: readonly Moment[]) {
    if (!this.numbersOn(inverter).includes(string) || moments.length === 0) return moments.map(() => 0)
    const weakness = this.weakness(inverter, Math.min(...moments)).filter((weak) => weak.string === string)
    return this.condition.powerOf(inverter, moments).map((power, index) => {
      const moment = moments[index] ?? 0
      const isWeak = weakness.some(({ from, to }) => from <= moment && moment < to)
      return (RATED * (isWeak ? WEAK : 1) * power) / inverter.ratedPower
    })
  }

  private numbersOn(inverter: Device) {
    return this.of(inverter).flatMap(({ strings }) => strings.flatMap(({ number, isOn }) => (isOn ? number : [])))
  }

  /** Which strings were weak, and when, since a moment. */
  private weakness({ id, system }: Device, since: Moment) {
    return this.incidents.during(since, system).flatMap((incident) => {
      const { name, devices, string = 0, start: from } = incident
      const device = devices.find((one) => one.id === id)
      return name === WEAK_STRING && device ? [{ string, from, to: this.incidents.endFor(incident, device) }] : []
    })
  }
}
