import { api } from '@/services/endpoints/groups'
import type { MonthRevenueAnalysis, PeriodUse } from '@/services/endpoints/revenue.records'
import type { Endpoint } from '@/services/endpoints/types'
import { entriesOf } from '@/utils/entriesOf'

/** A month of a station, in 元 or kWh. */
export interface Month {
  /** "YYYY-MM-DD" */
  date: string
  total?: number | null
  /** Used where it was made. */
  self?: number | null
  /** Fed into the grid. */
  grid?: number | null
  /** Full-power hours. */
  hours?: number | null
  /** Of what was used. */
  periods?: readonly PeriodUse[] | null
}

/** What a tab tells of. */
export interface Subject {
  endpoint: Endpoint<MonthRevenueAnalysis>
  monthsOf: (answer?: MonthRevenueAnalysis) => Month[]
  title: string
  unit: '元' | 'kWh'
  names: { self: string; grid: string }
}

const { appVersion } = api['2.0']

/** A month that the platform doesn't date has no place among the others. */
const datedOf = <Dated extends { date: string }>(list?: readonly Dated[] | null) =>
  entriesOf(list).filter(({ date }) => typeof date === 'string')

export const profit: Subject = {
  endpoint: appVersion.getRevenueAnalysis,
  monthsOf: (answer) =>
    datedOf(answer?.monthProfits).map(({ totalProfit, selfProfit, gridProfit, ...month }) => ({
      ...month,
      total: totalProfit,
      self: selfProfit,
      grid: gridProfit,
    })),
  title: '月收益分析分布图',
  unit: '元',
  names: { self: '自发自用收益', grid: '自发上网收益' },
}

export const energy: Subject = {
  endpoint: appVersion.getElectricity,
  monthsOf: (answer) =>
    datedOf(answer?.monthEs).map(({ totalE, selfE, gridE, monthEquivalentHours, ...month }) => ({
      ...month,
      total: totalE,
      self: selfE,
      grid: gridE,
      hours: monthEquivalentHours,
    })),
  title: '月电量分析分布图',
  unit: 'kWh',
  names: { self: '自发自用电量', grid: '自发上网电量' },
}
