import type { PageResult } from './paging'
import type {
  EssSystemProfit,
  InvestRewardItem,
  InvestRewardsSummary,
  MetricCurves,
  ProfitOverview,
  PvSystemProfit,
  SettlementSummary,
} from './profit.records'
import { get, post, put } from './types'

/** Revenue analysis. */
export const revenueAnalysis = {
  prefix: '/api/varn-tavio-app/v1/revenue_analysis',
  electricity: get('electricity/months/{stationId}/{year}'),
  profit: get('profit/months/{stationId}/{year}'),
}

/** Station profit overview. */
export const profitOverview = {
  prefix: '/api/varn-v2-tavio-app',
  cost: put('station/profit/v1/{stationId}/cost'),
  investRewards: get<InvestRewardsSummary>('station/profit/v1/{stationId}/invest_rewards'),
  overview: get<ProfitOverview>('station/profit/v1/{stationId}/overview'),
  curves: post<MetricCurves>('curves/v1/things/{id}/metrics/t1/curves'),
}

/** Station profit: rewards ranking, cost, investment rewards, overview. */
export const profit = {
  prefix: '/api/varn-v2-tavio-app',
  rewards: post<PageResult<InvestRewardItem>>('station/profit/v1/station/rewards'),
  cost: profitOverview.cost,
  investRewards: profitOverview.investRewards,
  overview: profitOverview.overview,
}

/** System profit. */
export const profitSys = {
  prefix: '/api/varn-v2-tavio-app',
  ess: get<EssSystemProfit>('system/profit/v1/ess/{systemId}/overview'),
  pv: get<PvSystemProfit>('system/profit/v1/pv/{systemId}/overview'),
  settlement: get<SettlementSummary>('system/profit/v1/{systemId}/settlement'),
}

/** Profit curves. */
export const stationV3Profit = {
  prefix: '/api/varn-v2-tavio-app',
  curves: post<MetricCurves>('curves/v1/things/{id}/metrics/t1/curves'),
}
