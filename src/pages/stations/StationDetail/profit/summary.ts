import type { ImageSourcePropType } from 'react-native'
import charge from '@/assets/img/station-profit/charge.png'
import discharge from '@/assets/img/station-profit/discharge.png'
import generation from '@/assets/img/station-profit/generation.png'
import profit from '@/assets/img/station-profit/profit.png'
import pv from '@/assets/img/station-profit/pv.png'
import selfUseRate from '@/assets/img/station-profit/self-use-rate.png'
import storage from '@/assets/img/station-profit/storage.png'
import type { MetricValue } from '@/services/endpoints/metric'
import type { EssSystemProfit, ProfitOverview, PvSystemProfit } from '@/services/endpoints/profit.records'
import type { PeriodKey } from './periods'
import type { SystemType } from './systems'

/** What the platform tells of a station, or of one of its systems. */
export interface ProfitSummaries {
  overview?: ProfitOverview
  pv?: PvSystemProfit
  ess?: EssSystemProfit
}

interface Row<Field> {
  label: string
  field: Field
  kind: 'income' | 'energy' | 'rate'
  icon: ImageSourcePropType
  help?: string
}

type Rows<Summary> = Record<PeriodKey, readonly Row<keyof Summary>[]>

const income = <Field>(label: string, field: Field, icon = profit, help?: string): Row<Field> => ({
  label,
  field,
  icon,
  help,
  kind: 'income',
})
const energy = <Field>(label: string, field: Field, icon = generation): Row<Field> => ({
  label,
  field,
  icon,
  kind: 'energy',
})
const rate = <Field>(label: string, field: Field): Row<Field> => ({ label, field, icon: selfUseRate, kind: 'rate' })

const overviewRows: Rows<ProfitOverview> = {
  d: [
    income('预估总收益', 'todayEstimateProfit', profit, '当前场站所有系统今日预估收益之和'),
    income('光伏预估收益', 'todayEstimateProfitPV', pv),
    income('储能预估收益', 'todayEstimateProfitSS', storage),
  ],
  m: [
    income('本月总收益', 'currentMonthTotalProfit'),
    income('光伏本月收益', 'currentMonthTotalProfitPV', pv),
    income('储能本月收益', 'currentMonthTotalProfitSS', storage),
  ],
  t: [
    income('当年总收益', 'currentYearTotalProfit'),
    income('光伏当年收益', 'currentYearTotalProfitPV', pv),
    income('储能当年收益', 'currentYearTotalProfitSS', storage),
  ],
}

const pvRows: Rows<PvSystemProfit> = {
  d: [
    income('预估收益', 'todayEstimateProfit', profit, '预估收益=总度电收益*今日发电量'),
    energy('发电量', 'todayE'),
    rate('消纳率', 'todaySelfUseRate'),
  ],
  m: [
    income('本月总收益', 'currentMonthTotalProfit'),
    energy('本月发电量', 'currentMonthTotalE'),
    rate('本月消纳率', 'currentMonthSelfUseRate'),
  ],
  t: [
    income('当年收益', 'currentYearTotalProfit'),
    energy('当年发电量', 'currentYearTotalE'),
    rate('当年消纳率', 'currentYearSelfUseRate'),
  ],
}

const essRows: Rows<EssSystemProfit> = {
  d: [
    income('预估收益', 'todayEstimateProfit', profit, '预估收益=总度电收益*今日放电量'),
    energy('充电量', 'todayEnCeTotal', charge),
    energy('放电量', 'todayEnDischargeTotal', discharge),
  ],
  m: [
    income('本月收益', 'currentMonthTotalProfit'),
    energy('本月充电量', 'currentMonthEnCeTotal', charge),
    energy('本月放电量', 'currentMonthEnDischargeTotal', discharge),
  ],
  t: [
    income('当年收益', 'currentYearTotalProfit'),
    energy('当年充电量', 'currentYearEnCeTotal', charge),
    energy('当年放电量', 'currentYearEnDischargeTotal', discharge),
  ],
}

export type SummaryFigure = Omit<Row<string>, 'field'> & { metric?: MetricValue }

const read = <Summary extends { [Field in keyof Summary]?: MetricValue }>(
  rows: readonly Row<keyof Summary>[],
  summary?: Summary,
): SummaryFigure[] => rows.map(({ field, ...row }) => ({ ...row, metric: summary?.[field] }))

/** The figures of a period; charging stations have none. */
export function figuresOf(type: SystemType, period: PeriodKey, { overview, pv, ess }: ProfitSummaries) {
  switch (type) {
    case 'OverView':
      return read(overviewRows[period], overview)
    case 'DistributedPV':
      return read(pvRows[period], pv)
    case 'Ess_Station':
      return read(essRows[period], ess)
    default:
      return []
  }
}
