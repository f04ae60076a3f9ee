import { inTurn } from './random'
import type { Station } from './stations'

export type LoanStage = 'todo' | 'reviewing' | 'passed' | 'building' | 'onGrid' | 'rejected'

export interface Loan {
  station: Station
  stage: LoanStage
  /** 元 */
  amount: number
}

/** 元 for a kWp or a kWh that is built, and the share of it that a bank lends. */
export const PRICE = 3100
const LENT = 0.7

/** Where the applications stand that are not decided yet. */
const applications: readonly LoanStage[] = ['todo', 'reviewing', 'passed', 'todo', 'rejected', 'reviewing']

const loanFor = (station: Station, stage: LoanStage): Loan => ({
  station,
  stage,
  amount: Math.round((LENT * PRICE * station.systems.reduce((sum, { capacity }) => sum + capacity, 0)) / 1000) * 1000,
})

/** The loans of a bank: for the stations that it financed, and for some that are only planned. */
export const loans = (stations: readonly Station[], planned: readonly Station[]): Loan[] => [
  ...stations.map((station) =>
    loanFor(station, station.systems.every(({ phase }) => phase === 'InService') ? 'onGrid' : 'building'),
  ),
  ...planned.map((station, index) => loanFor(station, inTurn(applications, index))),
]
