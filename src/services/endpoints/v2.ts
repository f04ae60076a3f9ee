/** The groups of workspace "2.0" that differ from those of the same name in "3.0". */
import { omit } from '@/utils/omit'
import * as account from './account'
import type { PermissionEntry, SurveyInfo } from './account.records'
import * as analysis from './analysis'
import * as assets from './assets'
import type { ControlButtonState } from './devices.records'
import type { GuaranteedStation, GuaranteeScope, GuaranteeSeries } from './guarantee.records'
import type { LedgerStationDetail } from './ledger.records'
import * as messages from './messages'
import type { AlarmDetailRecordV2, AlarmRecord } from './messages.records'
import * as monitoring from './monitoring'
import type { CleanRecommend } from './monitoring.records'
import type { PageResult } from './paging'
import type { StationRunHealth } from './pvMonitor.records'
import type { PerformanceRanking } from './ranking.records'
import * as stationGroups from './stations'
import * as tasks from './tasks'
import { get, post } from './types'

export const user = {
  ...omit(account.user, ['system']),
  permissions: get<{ dataList?: PermissionEntry[] }>('varn-tavio-app/v1/user_tenant/permissions'),
}

export const monitor = {
  ...monitoring.monitor,
  thirtydaysrunhealthy: get<StationRunHealth>(
    'varn-tavio-app/v1/efficiency/station_efficiency/{stationId}/thirty_days_run_healthy',
  ),
}

export const stations = omit(stationGroups.stations, ['getArea'])

export const guarantee = {
  prefix: '/api/varn-tavio-app/',
  periodsProgresses: get<GuaranteeSeries>('v4/guarantee/e/stations/{station_id}/periods/progresses'),
  currMonthProgresses: get<GuaranteeScope>('v4/guarantee/e/users/stations/curr_month/progresses/permission'),
  currPeriodProgresses: post<PageResult<GuaranteedStation>>('v1/guarantee/e/stations/curr_period/progresses'),
  guarantee: get('v4/guarantee/e/users/stations/curr_month/progresses/permission'),
}

/** Performance rankings of a month. */
export const scoreRank = {
  prefix: '/api/varn-tavio-app',
  index: post<PerformanceRanking>('v4/stations/performance_ranks/e/months/page'),
  profits: post<PerformanceRanking>('v4/stations/performance_ranks/profits/months/page'),
}

export const dust = { ...analysis.dust, cleanRecommends: get<CleanRecommend>('{station_id}/clean_recommends') }

export const ledger = {
  ...assets.ledger,
  stationV2LedgerDetail: get<LedgerStationDetail>('v2/stations/{station_id}/details'),
}

export const alarmStatic = {
  ...messages.alarmStatic,
  index: post<PageResult<AlarmRecord>>('v1/alarms/devices/page'),
  show: get<AlarmDetailRecordV2>('v1/alarms/devices/{alarmId}'),
}

export const todo = omit(tasks.todo, ['getSuperStations', 'getSuperStationBySystem'])

export const control = {
  prefix: '/api/varn-tavio-app',
  update: post<void>('inverter/control/command/down/{password}'),
  button: get<ControlButtonState>('inverter/control/{thingId}/button'),
}

export const survey = {
  prefix: '/api/varn-tavio-app',
  v1: get<SurveyInfo | undefined>('questionnaire/v1'),
}

/** Under another name in "3.0". */
export const profit = stationGroups.stationProfit
