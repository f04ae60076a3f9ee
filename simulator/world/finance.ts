import { type Clock, DAY, type Moment } from './clock'
import { inTurn } from './random'
import { pvOf, type Station } from './stations'

export type LoanStage = 'todo' | 'reviewing' | 'passed' | 'building' | 'onGrid' | 'finished' | 'rejected'

export interface Loan {
  id: string
  station: Station
  stage: LoanStage
  /** 元; what is asked for until the bank has granted a quota. */
  amount: number
  applied: Moment
  /** When the bank granted or refused it. */
  decided?: Moment
  reason?: string
}

type Decision = Partial<Pick<Loan, 'stage' | 'amount' | 'decided' | 'reason'>>

/** 元 for a kWp or a kWh that is built, and the share of it that a bank lends. */
export const PRICE = 3100
const LENT = 0.7

/** Days from an application to the decision. */
const REVIEW = 4

/** A loan is paid back after so many days of operation. */
const TERM = 1700

/** What a bank asks for a loan in a year, as a share of what is not paid back yet. */
const INTEREST = 0.042

/** Where the applications for the first planned stations stand. */
const applications: readonly LoanStage[] = ['todo', 'reviewing', 'passed', 'todo', 'rejected', 'reviewing']

export const rejectReasons = [
  { reasonValue: 1, reasonDesc: '企业资质不符合要求' },
  { reasonValue: 2, reasonDesc: '资料不完整或不真实' },
  { reasonValue: 3, reasonDesc: '项目收益不足以覆盖还款' },
  { reasonValue: 4, reasonDesc: '其他原因' },
]

/** What a bank earns with a loan, in 元: on average half of it is still owed. */
export const interestOf = ({ amount }: Loan) => (amount / 2) * INTEREST * (TERM / 365)

export const endOf = ({ station }: Loan): Moment =>
  Math.min(...station.systems.map((system) => system.since)) + TERM * DAY

const idOf = ({ id }: Station) => `3${id}`

/** The loans of the banks: for the stations that they financed, and for some that are only planned. */
export class Loans {
  private readonly decisions = new Map<string, Decision>()

  constructor(
    private readonly clock: Clock,
    private readonly planned: readonly Station[],
  ) {
    for (const [index, station] of planned.entries()) this.decide(idOf(station), { stage: inTurn(applications, index) })
  }

  of(stations: readonly Station[]): Loan[] {
    const loans = [...stations, ...this.planned].map((station) => this.loan(station))
    // What they lend for is the sun's electricity.
    return loans.filter(({ station }) => pvOf(station.systems).length > 0)
  }

  /** The documents are good; now the bank sets a quota. It may look at them again and approve them once more. */
  approve({ id }: Loan) {
    this.decide(id, { stage: 'reviewing' })
  }

  /** Grants a quota in 元. */
  grant({ id }: Loan, amount: number) {
    this.decide(id, { stage: 'passed', amount, decided: this.clock.now() })
  }

  reject({ id }: Loan, reason: string) {
    this.decide(id, { stage: 'rejected', reason, decided: this.clock.now() })
  }

  private decide(id: string, decision: Decision) {
    this.decisions.set(id, { ...this.decisions.get(id), ...decision })
  }

  private stageOf(station: Station): LoanStage {
    const { stage = 'todo' } = this.decisions.get(idOf(station)) ?? {}
    if (stage === 'rejected' || this.planned.includes(station)) return stage
    const { systems } = station
    if (systems.some(({ phase }) => phase !== 'InService')) return 'building'
    const since = Math.min(...systems.map((system) => system.since))
    return this.clock.now() - since > TERM * DAY ? 'finished' : 'onGrid'
  }

  private loan(station: Station): Loan {
    const id = idOf(station)
    const stage = this.stageOf(station)
    const capacity = station.systems.reduce((sum, system) => sum + system.capacity, 0)
    return {
      id,
      station,
      amount: Math.round((LENT * PRICE * capacity) / 1000) * 1000,
      applied: station.signed,
      decided:
        stage === 'todo' || stage === 'reviewing'
          ? undefined
          : Math.min(station.signed + REVIEW * DAY, this.clock.now()),
      reason: stage === 'rejected' ? rejectReasons[2]?.reasonDesc : undefined,
      ...this.decisions.get(id),
      stage,
    }
  }
}
