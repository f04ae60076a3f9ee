import type {
  StorageMeters,
  StorageSettlementDetail,
  StorageSummary,
} from '@/services/endpoints/storageStatement.records'
import { round } from '../../http/figures'
import type { Bill } from '../../world/bills'
import { INVESTOR } from '../../world/people'
import { type Account, capitals, type MeterReading, storageStatement } from '../../world/statements'
import type { World } from '../../world/world'
import { statementFacts } from './facts'

const sumOf = (values: number[]) => round(values.reduce((sum, value) => sum + value, 0))

const periodsOf = ({ rows, energy, amount }: Account) => ({
  periodInfos: [
    ...rows.map((row) => ({ periodType: row.period, price: row.price, e: row.energy, profit: row.amount })),
    { periodType: 'total', e: energy, profit: amount },
  ],
})

/** Half of the storages have meters that show the day as a whole; what each period took is measured beside them. */
const showsPeriods = ({ system }: Bill) => system.station.index % 2 === 1

function meterInfo({ number, multiplier, rows }: MeterReading, withPeriods: boolean) {
  const reading = (previous: number, current: number) => ({
    preReading: previous,
    currentReading: current,
    incrementReading: round(current - previous),
  })
  return {
    sn: number,
    multiplier,
    periodInfos: [
      ...rows.map(({ period, previous, current, energy }) => ({
        periodType: period,
        e: energy,
        ...(withPeriods && reading(previous, current)),
      })),
      {
        periodType: 'total',
        e: sumOf(rows.map(({ energy }) => energy)),
        ...reading(sumOf(rows.map(({ previous }) => previous)), sumOf(rows.map(({ current }) => current))),
      },
    ],
  }
}

export function storageStatementOf({ world }: { world: World }, bill: Bill): StorageSettlementDetail {
  const { charge, discharge, profit, investorShare, investorProfit, siteProfit } = storageStatement(
    world.energy,
    bill.system,
    bill.month,
  )
  const withPeriods = showsPeriods(bill)
  const metersOf = ({ meters }: Account): StorageMeters => ({
    meterInfos: meters.map((meter) => meterInfo(meter, withPeriods)),
  })
  const stationSummary: StorageSummary = {
    dischargeSummaryInfo: periodsOf(discharge),
    ceSummaryInfo: periodsOf(charge),
    investorAllocateRatio: investorShare,
    summaryProfitInfo: {
      totalProfit: profit,
      investorProfit,
      investorProfitUpper: capitals(investorProfit),
      userProfit: siteProfit,
    },
  }
  return {
    ...statementFacts(bill),
    settlementCompanyName: INVESTOR,
    displayData: {
      calculationType: withPeriods ? 2 : 1,
      storageDisplayData: {
        stationSummary,
        meterSummary: { ceMeterSummary: metersOf(charge), dischargeMeterSummary: metersOf(discharge) },
      },
    },
  }
}
