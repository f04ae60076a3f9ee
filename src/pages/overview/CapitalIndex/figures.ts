import type {
  AssetMonthlyCurves,
  AssetOverviewData,
  AssetStatisticsInfo,
  SocialContributionData,
} from '@/services/endpoints/assets.records'
import type { PerformanceRankEntry } from '@/services/endpoints/home.records'
import type { PageResult } from '@/services/endpoints/paging'
import { convertGenerate, convertMoney, type Figure, type UnitValue } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

/** Those fields of a record that are there. */
const known = <Fields extends object>(
  record: Fields | null | undefined,
  isKnown = (value: unknown) => value !== null && value !== undefined,
) => Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => isKnown(value))) as Partial<Fields>

const isNumber = (value: unknown) => typeof value === 'number'

export interface Totals {
  summary: NonNullable<AssetOverviewData['myAssetSummariesResp']>
  today: NonNullable<AssetOverviewData['myAssetTodayRoiResp']>
  social?: SocialContributionData | null
}

export function addOverview(totals: Totals, answer: AssetOverviewData): Totals {
  const { myAssetSummariesResp: summary, myAssetTodayRoiResp: today, socialContributionResp: social } = answer
  return {
    // Without the record nothing is known any more; a profit of 0 says that it is still being counted.
    summary: summary
      ? { ...totals.summary, ...known(summary), totalProfit: summary.totalProfit || totals.summary.totalProfit }
      : {},
    today: { ...totals.today, ...known(today, isNumber) },
    social: social ?? totals.social ?? {},
  }
}

export interface Statistics {
  abnormalStationCount?: number
  alarmCount?: number
  newGrid: NonNullable<AssetStatisticsInfo['myAssetNearlyGridStation']>
  bills?: AssetStatisticsInfo['currentMonthBillsCount']
  powerFactor: NonNullable<AssetStatisticsInfo['stationPfOverviewResp']>
}

export const addStatistics = (statistics: Statistics, answer: AssetStatisticsInfo): Statistics => ({
  abnormalStationCount:
    answer.stationStatusSummaryDetail?.baseStationSummary?.abnormalStationCount ?? statistics.abnormalStationCount,
  alarmCount: answer.alarmCount?.totalCount ?? statistics.alarmCount,
  newGrid: { ...statistics.newGrid, ...known(answer.myAssetNearlyGridStation) },
  bills: answer.currentMonthBillsCount ?? statistics.bills,
  powerFactor: { ...statistics.powerFactor, ...known(answer.stationPfOverviewResp) },
})

export const addCurves = (curves: AssetMonthlyCurves, answer: AssetMonthlyCurves): AssetMonthlyCurves => ({
  ...curves,
  ...known(answer),
})

export const addRanking = (best: PerformanceRankEntry | undefined, { dataList }: PageResult<PerformanceRankEntry>) =>
  entriesOf(dataList)[0] ?? best

/** A missing figure has no unit. */
export const figure = ([value, scale]: Figure, unit = ''): UnitValue => ({
  value,
  unit: value === MISSING ? '' : scale + unit,
})

export const moneyOf = (yuan: unknown) => figure(convertMoney(yuan), '元')
export const energyOf = (kilowattHours: unknown) => figure(convertGenerate(kilowattHours), 'kWh')

/** As many as the platform says. */
export const countOf = (count: number | string | undefined, unit: string): UnitValue =>
  count === undefined ? { value: MISSING, unit: '' } : { value: count, unit }
