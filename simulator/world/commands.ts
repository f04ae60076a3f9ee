import { type Clock, MINUTE, type Moment } from './clock'
import type { Device } from './devices'
import type { System } from './stations'

/** Whoever switches inverters from afar has to know it … */
export const COMMAND_PASSWORD = '8866'
/** … and the app knows this refusal by its text. */
export const WRONG_PASSWORD = '密码校验失败'

/** A time in which an inverter was switched off. */
export interface Stop {
  device: Device
  from: Moment
  to: Moment
}

const none: readonly Stop[] = []

/** What users told inverters to do. It happens a minute later. */
export class Commands {
  private readonly stops = new Map<System, Stop[]>()

  constructor(private readonly clock: Clock) {}

  send(command: 'on' | 'off', devices: readonly Device[]) {
    const soon = this.clock.now() + MINUTE
    for (const device of devices) {
      const stops = this.stops.get(device.system) ?? []
      this.stops.set(device.system, stops)
      const last = stops.findLast((stop) => stop.device.id === device.id && stop.to > soon)
      if (command === 'on' && last) last.to = soon
      if (command === 'off' && !last) stops.push({ device, from: soon, to: Number.POSITIVE_INFINITY })
    }
  }

  stopsIn(system: System): readonly Stop[] {
    return this.stops.get(system) ?? none
  }

  /** The inverters that are off now. */
  stopped() {
    const now = this.clock.now()
    return [...this.stops.values()].flat().flatMap(({ device, from, to }) => (from <= now && now < to ? device : []))
  }

  stopOf({ id, system }: Device, moment = this.clock.now()) {
    return this.stopsIn(system).find(({ device, from, to }) => device.id === id && from <= moment && moment < to)
  }
}
