import type { PfInverterEstimate, PfMonthElectricity, PfNodeOption, PfStationOption } from './analysis.records'
import type { CleanAnalysis, CleanHistoryRecord } from './cleaning.records'
import type { DemandMonthRecord, DemandRecord } from './demand.records'
import type {
  AnalysedStation,
  AnalysedSystem,
  EfficiencyOverview,
  EfficiencyTrendPoint,
  EnergyLossRecord,
  HealthCounts,
  RankedStation,
} from './efficiency.records'
import type { PfAdjustRecords, PfCurveData, PfNodeMonthDetail } from './gates.records'
import type { GuaranteedStation, GuaranteeScope, GuaranteeSeries } from './guarantee.records'
import type { ReturnSummary, StationMonthReturn } from './investmentReturn.records'
import type { CleanRecommend, PfMonthDetail } from './monitoring.records'
import type { PageResult } from './paging'
import type { PowerFactorMonthOverview, PowerFactorMonthRecord } from './powerFactor.records'
import type { SystemRunHealth } from './pvMonitor.records'
import { get, post } from './types'

/** Station efficiency. */
export const efficiency = {
  prefix: '/api/varn-tavio-app',
  /** Where the sun is measured: 0 nowhere, 1 at the station, 2 by the platform's weather data. */
  status: get<{ status?: number }>('v1/efficiency/environmental_monitor/{stationId}/status'),
  list: post<PageResult<AnalysedStation>>('v1/efficiency/station_efficiency/page'),
  energyLoss: post<{ dataList?: EnergyLossRecord[] }>('v1/efficiency/station_efficiency/{stationId}/energy_loss'),
  index: post('v1/efficiency/station_efficiency/{stationId}/energy_loss/page'),
  ranking: post<PageResult<RankedStation>>('v1/efficiency/station_efficiency/ranking'),
  trend: get<{ dataList?: EfficiencyTrendPoint[] }>('v1/efficiency/station_efficiency/trend'),
  overview: get<EfficiencyOverview>('v1/efficiency/station_efficiency/overview'),
}

/** Operation analysis. */
export const runningAnalyze = {
  prefix: '/api/varn-v2-tavio-app',
  index: post<PageResult<AnalysedSystem>>('operation/analysis/v1/station_efficiency/page'),
  runHealthyOverview: get<HealthCounts>('operation/analysis/v1/station_efficiency/runHealthyOverview'),
  thirtyDaysRunHealthy: get<SystemRunHealth>('operation/analysis/v1/{systemId}/thirty_days_run_healthy'),
}

/** Power factor by month. */
export const powerFactor = {
  prefix: '/api/varn-tavio-app',
  powerFactorPage: post<PageResult<PowerFactorMonthRecord>>('better/stations/pf/v1/month/page'),
  powerFactormonthGroupOverview: get<PowerFactorMonthOverview>(
    'better/stations/pf/v1/month/group_overview?month={month}',
  ),
  powerFactorMonthDetail: get<PfNodeMonthDetail>(
    'better/stations/pf/v1/station/{stationId}/node/{nodeId}/month/detail?month={month}',
  ),
  powerFactorhistoryMonthPage: post<PfAdjustRecords>(
    'better/stations/pf/v1/station/{stationId}/node/{nodeId}/history/month/page',
  ),
  powerFactorMonthGridNodes: get('better/stations/pf/v1/station/{stationId}/month/grid_nodes'),
  powerFactorMonthGridNodesV2: get<{ dataList?: PfNodeOption[] }>(
    'better/stations/pf/v2/station/{stationId}/month/grid_nodes',
  ),
  powerFactorMonthStationGridCurve: post('better/stations/pf/v1/station/grid/curve'),
  powerFactorMonthStationGridCurveV2: post<PfCurveData>('better/stations/pf/v2/station/grid/curve'),
}

/** Power factor of a station. */
export const power = {
  prefix: '/api/varn-tavio-app/better/station/maintain/v1/power_factor',
  monthPowerFactor: get('{stationId}/month'),
  accumulative: get('{stationId}/accumulative'),
  nodeList: get('station/{stationId}/gate?monthDate={monthDate}'),
  month: get('work_modes/power_factor/station/{stationId}/month'),
}

/** Power-factor month detail. */
export const pfV3 = {
  prefix: '/api/varn-v2-tavio-app',
  detail: get<PfMonthDetail>('work_modes/power_factor/better/v1/station/{stationId}/month/detail'),
}

/** Power factor of gates (grid nodes). */
export const stationMaintain = {
  prefix: '/api/varn-tavio-app',
  powerFactorStations: get<{ dataList?: PfStationOption[] }>('better/station/maintain/v1/power_factor/stations'),
  getEstimateInverters: get<PfInverterEstimate>(
    'better/station/maintain/v1/power_factor/{stationId}/node/{nodeId}/estimate/inverters',
  ),
  getPowerFactorElectricity: get<PfMonthElectricity>(
    'better/station/maintain/v1/power_factor/{stationId}/node/{nodeId}/electricity?monthDate={monthDate}',
  ),
  getPowerFactorAccumulative: get('better/station/maintain/v2/power_factor/node/{nodeId}/accumulative'),
  nodeCurveDayAccumulative: get(
    'better/station/maintain/rpc/pf/improvement/node/{nodeId}/curve/day/accumulative?appointMonth={appointMonth}',
  ),
  nodeList: get<{ dataList?: PfNodeOption[] }>(
    'better/station/maintain/v1/power_factor/station/{stationId}/gate?monthDate={monthDate}',
  ),
  pfStationMonth: get<PfMonthDetail>('better/stations/pf/v1/station/{stationId}/month/detail?month={month}'),
  history: post('better/station/maintain/v2/power_factor/{stationId}/node/{nodeId}/history'),
}

/** Cleaning analysis. */
export const dust = {
  prefix: '/api/varn-tavio-app/better/station/maintain/v1/clean_analysis/',
  cleanRecords: get<CleanAnalysis>('{station_id}/basic'),
  historyCleanRecords: get<{ dataList?: CleanHistoryRecord[] }>('{station_id}/history_clean_records'),
  cleanRecommends: get<CleanRecommend>('{stationId}/clean_recommends'),
}

/** Demand electricity cost. */
export const demandQuery = {
  prefix: '/api/watchman',
  index: post<PageResult<DemandRecord>>('work_modes/demand_e_costs/page'),
  detail: post<PageResult<DemandMonthRecord>>('work_modes/demand_e_costs/{stationId}/detail'),
}

/** Investment return. */
export const investmentReturn = {
  prefix: '/api/varn-tavio-app',
  generationList: post<PageResult<StationMonthReturn>>('v4/stations/roi/e/months/page'),
  generationSummary: get<ReturnSummary>('v4/stations/roi/e/months/summary'),
  profitList: post<PageResult<StationMonthReturn>>('v4/stations/roi/profits/months/page'),
  profitSummary: get<ReturnSummary>('v4/stations/roi/profits/months/summary'),
}

/** Generation guarantee progress. */
export const guarantee = {
  prefix: '',
  periodsProgresses: get<GuaranteeSeries>(
    '/api/varn-tavio-app/v4/guarantee/e/stations/{station_id}/periods/progresses',
  ),
  currMonthProgresses: get<GuaranteeScope>(
    '/api/varn-v2-tavio-app/guarantee/e/v1/users/stations/curr_month/progresses/permission',
  ),
  currPeriodProgresses: post<PageResult<GuaranteedStation>>(
    '/api/varn-v2-tavio-app/guarantee/e/v1/stations/curr_period/progresses',
  ),
  guarantee: get('/api/varn-tavio-app/v4/guarantee/e/users/stations/curr_month/progresses/permission'),
}
