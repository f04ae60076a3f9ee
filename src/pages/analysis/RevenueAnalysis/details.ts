import { metrics, type RequestType, requestTagsEnum } from '@/components/revenue/metrics'
import type { MetricCurve } from '@/services/endpoints/profit.records'
import { type TouPeriod, touPeriods } from '@/utils/codes/touPeriod'
import { entriesOf } from '@/utils/entriesOf'
import { keyBy } from '@/utils/keyBy'
import { s2n } from '@/utils/number'

export type DetailType = Extract<RequestType, `${string}Detail`>

interface Split {
  /** Of the tags that tell a total by the periods of the day's prices. */
  prefix: string
  name: string
}

interface Detail {
  unit: '元' | 'kWh'
  /** The totals of a row. */
  columns: readonly [string, string]
  /** What an opened row splits, one at a time. */
  splits: readonly [Split, Split]
}

export const details: Record<DetailType, Detail> = {
  pvProfitDetail: {
    unit: '元',
    columns: ['selfProfit', 'gridProfit'],
    splits: [
      { prefix: 'selfProfit', name: '消纳' },
      { prefix: 'gridProfit', name: '上网' },
    ],
  },
  pvEDetail: {
    unit: 'kWh',
    columns: ['selfUseE', 'gridE'],
    splits: [
      { prefix: 'selfUseE', name: '消纳' },
      { prefix: 'gridE', name: '上网' },
    ],
  },
  storageProfitDetail: {
    unit: '元',
    columns: ['enCostDischargeTotal', 'enCostCeTotal'],
    splits: [
      { prefix: 'enCostDischarge', name: '放电收益' },
      { prefix: 'enCostCe', name: '充电成本' },
    ],
  },
  storageEDetail: {
    unit: 'kWh',
    columns: ['enCeTotal', 'enDischargeTotal'],
    splits: [
      { prefix: 'enDischarge', name: '放电电量' },
      { prefix: 'enCe', name: '充电电量' },
    ],
  },
}

export const nameOf = (tag: string) => metrics[tag]?.name ?? ''

const periods = Object.keys(touPeriods) as TouPeriod[]

/** "selfProfitPeak" */
export const splitTag = (prefix: string, period: TouPeriod) =>
  `${prefix}${period.charAt(0).toUpperCase()}${period.slice(1)}`

/** The totals and both splits. */
export const detailTagsOf = (type: DetailType) => [
  ...requestTagsEnum[type].slice(0, 2),
  ...details[type].splits.flatMap(({ prefix }) => periods.map((period) => splitTag(prefix, period))),
]

/** A day, a month or a year. */
export interface DetailRow {
  /** "YYYY-MM-DD" */
  dateTime: string
  /** By tag. What is 0 has not been counted yet, and is missing. */
  values: Readonly<Record<string, number | undefined>>
}

/** A row for each point of the first curve, the newest first. */
export function rowsOf(curves: readonly MetricCurve[]): DetailRow[] {
  const known = curves.map(({ tag, curves: points }) => [tag, keyBy(entriesOf(points), 'dateTime')] as const)
  return entriesOf(curves[0]?.curves)
    .map(({ dateTime }) => ({
      dateTime: dateTime.split(' ')[0] ?? dateTime,
      values: Object.fromEntries(known.map(([tag, points]) => [tag, s2n(points[dateTime]?.value) || undefined])),
    }))
    .sort((one, other) => other.dateTime.localeCompare(one.dateTime))
}
