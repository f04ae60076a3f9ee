import { type Span, spanAgo } from './calendar'
import { type Clock, DAY, dayOf, HOUR, type Moment, monthText } from './clock'
import { type Roll, rolls } from './random'
import type { Station, System } from './stations'

export type BillStage = 'maintainer' | 'investor' | 'customer' | 'unpaid' | 'paying' | 'overdue' | 'paid'

interface Codes {
  /** For whom a statement waits. */
  approvalStatus?: 5 | 10 | 20
  /** What the bill centre calls the stage, … */
  appStatus: string
  /** … and the older list of bills, which knows no statement that still waits. */
  status?: 0 | 10 | 20 | 30
}

export const billStages: Record<BillStage, Codes> = {
  maintainer: { approvalStatus: 5, appStatus: 'not_approved' },
  investor: { approvalStatus: 10, appStatus: 'not_approved_investor' },
  customer: { approvalStatus: 20, appStatus: 'not_approved_user' },
  unpaid: { appStatus: 'pending_payment', status: 10 },
  paying: { appStatus: 'pending_payment', status: 30 },
  overdue: { appStatus: 'overdue_payment', status: 20 },
  paid: { appStatus: 'received_payment', status: 0 },
}

/** What the site owes for one system and one month that is over. */
export interface Bill {
  id: string
  system: System
  month: Span
  stage: BillStage
}

/** For the sun's electricity; the others are for what a storage earned. */
export const isPvBill = ({ system }: Bill) => system.type === 'DistributedPV'

/** Stages of last month's bills up to a share of all; the rest is paid as soon as that is usual. */
const lately: readonly (readonly [until: number, stage: BillStage])[] = [
  [0.1, 'maintainer'],
  [0.22, 'investor'],
  [0.3, 'customer'],
  [0.46, 'unpaid'],
  [0.52, 'paying'],
]

/** When the bills of a month are usually paid. */
export const paidAt = ({ to }: Span): Moment => to + 8 * DAY + 10 * HOUR

/** A site confirms what the investor has confirmed by itself after a day. */
const CONFIRMATION = DAY

export class Bills {
  private readonly roll: Roll
  private readonly approved = new Map<string, { stage: 'maintainer' | 'investor' | 'customer'; at: Moment }>()

  constructor(
    seed: number,
    private readonly clock: Clock,
  ) {
    this.roll = rolls(seed, 'bill')
  }

  /** The bills of a month that is over: 1 is the last. */
  of(stations: readonly Station[], monthsAgo: number): Bill[] {
    const month = spanAgo(this.clock, 'month', monthsAgo)
    return stations
      .flatMap(({ systems }) => systems)
      .filter(({ type, since }) => type !== 'Charging_Station' && since < month.to)
      .map((system) => {
        const id = `${system.id}${monthText(dayOf(month.from)).replace('-', '')}`
        return { id, system, month, stage: this.stageOf(id, system, month, monthsAgo) }
      })
  }

  /** Those of so many months, the newest first. */
  lately(stations: readonly Station[], months = 12): Bill[] {
    return Array.from({ length: months }, (_, index) => this.of(stations, index + 1)).flat()
  }

  find(stations: readonly Station[], id: string): Bill | undefined {
    const systems = stations.filter((station) => id.startsWith(station.id))
    return this.lately(systems, 72).find((bill) => bill.id === id)
  }

  /** Whoever it waits for has confirmed it. */
  approve({ id, stage }: Bill) {
    if (stage === 'maintainer') this.approved.set(id, { stage: 'investor', at: this.clock.now() })
    if (stage === 'investor') this.approved.set(id, { stage: 'customer', at: this.clock.now() })
  }

  /** Its figures have changed: it waits for all confirmations anew. */
  recalculate({ id }: Bill) {
    this.approved.set(id, { stage: 'maintainer', at: this.clock.now() })
  }

  private stageOf(id: string, { station, since }: System, month: Span, monthsAgo: number): BillStage {
    const approved = this.approved.get(id)
    if (approved && approved.stage !== 'customer') return approved.stage
    if (approved) return this.clock.now() - approved.at < CONFIRMATION ? 'customer' : 'unpaid'
    const share = this.roll(station.index, dayOf(month.from), dayOf(since))
    if (monthsAgo === 1) {
      const present = this.clock.now() < paidAt(month) ? 'unpaid' : 'paid'
      return lately.find(([until]) => share < until)?.[1] ?? present
    }
    // Old debts are rare.
    return share < 0.3 / monthsAgo ** 2 ? 'overdue' : 'paid'
  }
}
