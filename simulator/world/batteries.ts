import type { Clock, Moment } from './clock'
import type { Device } from './devices'
import type { Energy } from './energy'
import type { Incidents } from './incidents'
import { between, type Roll, rolls } from './random'

export interface Cell {
  number: number
  /** V */
  voltage: number
  /** ℃ */
  temperature: number
}

export interface Pack {
  number: number
  /** Both in percent. */
  soc: number
  soh: number
  cells: Cell[]
}

export interface Cluster {
  id: string
  name: string
  packs: Pack[]
}

/** The clusters of a battery hang below it, or below stacks. */
export type Battery = { stacks: { id: string; name: string; clusters: Cluster[] }[] } | { clusters: Cluster[] }

/** How far apart cells may be and still agree: V and ℃. */
const tolerated = { voltage: 0.05, temperature: 5 }

type Reading = keyof typeof tolerated

/** How far apart cells are. */
export function spreadOf(cells: readonly Cell[], reading: Reading) {
  const values = cells.map((cell) => cell[reading])
  return Math.max(...values) - Math.min(...values)
}

export const agree = (cells: readonly Cell[], reading: Reading) => spreadOf(cells, reading) < tolerated[reading]

/** Whether a reading of a cell is low (1), as usual (2) or high (3) among the others. */
export function rankOf(cell: Cell, cells: readonly Cell[], reading: Reading) {
  const usual = cells.reduce((sum, other) => sum + other[reading], 0) / cells.length
  const above = cell[reading] - usual
  return Math.abs(above) < tolerated[reading] ? 2 : above < 0 ? 1 : 3
}

/** All clusters, whatever they hang below. */
export const clustersOf = (battery: Battery) =>
  'stacks' in battery ? battery.stacks.flatMap(({ clusters }) => clusters) : battery.clusters

const PACKS = 8
const CELLS = 30

export const cellKind = { maker: '砺恒储能', chemistry: '磷酸铁锂', voltage: 3.2 }

/** V of an empty cell, and what a full one has more. */
const EMPTY = 3.15
const CHARGE = 0.2

/** The batteries in the storage cabinets, down to their cells. */
export class Batteries {
  private readonly roll: Roll

  constructor(
    seed: number,
    private readonly clock: Clock,
    private readonly energy: Energy,
    private readonly incidents: Incidents,
  ) {
    this.roll = rolls(seed, 'battery')
  }

  /** What hangs below a device of the type "Store_BMS" now. */
  of(device: Device): Battery {
    const now = this.clock.now()
    const isTroubled = this.incidents.open().some(({ devices }) => devices.some(({ id }) => id === device.id))
    const cluster = (number: number): Cluster => ({
      id: `${device.id}${number}`,
      name: `${number}#电池簇`,
      packs: Array.from({ length: PACKS }, (_, index) =>
        this.pack(device, index + 1, number, now, isTroubled && number === 1 && index === 2),
      ),
    })
    if (device.system.station.index % 2) return { clusters: [cluster(1), cluster(2)] }
    return {
      stacks: [1, 2].map((number) => ({
        id: `${device.id}0${number}`,
        name: `${number}#电池堆`,
        clusters: [cluster(2 * number - 1), cluster(2 * number)],
      })),
    }
  }

  /** In a weak pack one cell is hotter and emptier than the others. */
  private pack({ id, system }: Device, number: number, cluster: number, now: Moment, isWeak: boolean): Pack {
    const share = (cell: number, subject: number) => this.roll(Number(id), cluster, number, cell, subject)
    const soc = Math.min(100, this.energy.stateOfCharge(system.station.place, now) * between(0.98, 1, share(0, 0)))
    return {
      number,
      soc,
      soh: between(95, 99.5, share(0, 1)),
      cells: Array.from({ length: CELLS }, (_, index) => {
        const isBad = isWeak && index === 6
        return {
          number: index + 1,
          voltage: EMPTY + (CHARGE * soc) / 100 + between(-0.004, 0.004, share(index, 2)) - (isBad ? 0.12 : 0),
          temperature: between(25, 27.5, share(index, 3)) + (isBad ? 14 : 0),
        }
      }),
    }
  }
}
