/**
 * Endpoints that screens of "3.0" call and that the platform's published tables lack.
 * Each moves to its area as soon as the platform confirms it.
 */
import { scoreRank as homeRanks } from './home'
import type { PageResult } from './paging'
import type { PerformanceRanking } from './ranking.records'
import type { StationListItem } from './stations.records'
import { post } from './types'

export const newAssets = {
  prefix: '/api/varn-v2-tavio-app/assets/ledger/v1/',
  list: post<PageResult<StationListItem>>('status/list'),
}

export const scoreRank = {
  ...homeRanks,
  profits: {
    ...post<PerformanceRanking>('v4/stations/performance_ranks/profits/months/page'),
    prefix: '/api/varn-tavio-app',
  },
}
