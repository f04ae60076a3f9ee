import type { SocialContributionData } from './assets.records'
import type { StationDailyCurves } from './dailyCurves.records'
import type { PeriodElectricityList } from './monitoring.records'
import type { PageResult } from './paging'
import type { PeriodProfitInfo, SelfUseRatioPoint, UseCurves } from './profit.records'
import type { BuildingProject } from './projects.records'
import type { StationMonthEnergy } from './pvMonitor.records'
import type {
  DistrictOption,
  EnergyEfficiencyOverview,
  MapStation,
  NearlyGridStation,
  NearlyGridSummary,
  QuickAccessStation,
  StationBackground,
  StationBasicInfo,
  StationMainInfo,
  StationRunningStatus,
  UnifiedMetricCurves,
} from './stations.records'
import { get, post } from './types'

/** Station lists, districts, map, quick access. */
export const stations = {
  prefix: '/api/varn-tavio-app/',
  getDistrict: get<PageResult<DistrictOption>>('v5/user/stations/district/select'),
  getArea: get<PageResult<DistrictOption>>('v5/asset/list/district/select'),
  stationsStatistics: get('v1/stations/tenant/stations/statistics'),
  getAllStationList: post('v1/stations/stations/page'),
  setQuickStation: post<void>('v1/stations/stations/{station_id}/quick_access'),
  getQucickStations: post('v1/stations/stations/quick_access'),
  deleteQucickStations: post<void>('v1/stations/users/quick_access/stations/{station_id}'),
  getCreditData: get('v1/stations/credit/config'),
  getStationsDistrict: get<PageResult<DistrictOption>>('v1/stations/user/stations/district'),
  map: get<{ dataList?: MapStation[] }>('v5/user/stations/map'),
  getOperationLog: get('v1/scene_maintain/overview'),
  getAllStationListNew: post<PageResult<QuickAccessStation>>('better/stations/running/v1/all_page'),
  setQuickStationNew: post<PageResult<QuickAccessStation>>('better/stations/running/quick_access'),
}

/** Newly grid-connected stations. */
export const nearlyGrid = {
  prefix: '/api/varn-tavio-app',
  index: post<PageResult<NearlyGridStation>>('v4/stations/nearly_grid/page'),
  summary: get<NearlyGridSummary>('v4/stations/nearly_grid/summary?recentMonth={recentMonth}'),
}

/** Progress page of the user's stations. */
export const stationProcess = {
  prefix: '/api/process-control',
  index: post<PageResult<BuildingProject>>('project/under_user/all_station/page'),
}

/** Station basic information. */
export const singleStationInfo = {
  prefix: '/api/varn-tavio-app/v1',
  basic: get<StationBasicInfo>('stations/station/basic/{id}'),
}

/** Station header: in-service systems, background. */
export const stationHome = {
  prefix: '/api/varn-v2-tavio-app',
  basic: get<StationMainInfo>('station/common/v1/{stationId}/in_service/system'),
  getBackground: get<StationBackground>('station/common/v1/background'),
  uploadBg: post('station/common/v1/background/upload'),
}

/** Station profit figures. */
export const stationProfit = {
  prefix: '/api/varn-tavio-app',
  monthsGen: get<UseCurves>('v4/asset/{stationId}/elec/curve/months'),
  months: get<UseCurves>('v4/asset/{stationId}/profit/curve/months'),
  month: get<PeriodProfitInfo>('v4/asset/{stationId}/profit/info/month'),
  today: get<PeriodProfitInfo>('v4/asset/{stationId}/profit/info/today'),
  total: get<PeriodProfitInfo>('v4/asset/{stationId}/profit/info/total'),
  status: get<StationRunningStatus>('v4/asset/{stationId}/running/status'),
  monthsSelfUse: get<{ dataList?: SelfUseRatioPoint[] }>('v4/asset/{stationId}/self_use_rate/curve/months'),
  progresses: get<{ dataList?: StationMonthEnergy[] }>('v4/asset/{stationId}/year/progresses'),
}

/** Station figures and curves. */
export const stationDetail = {
  ...stationProfit,
  curves: post<StationDailyCurves>('v4/asset/curve/daily'),
  contribution: get<SocialContributionData>('v4/asset/{stationId}/social/contribution'),
}

/** Energy efficiency. */
export const energyEfficiency = {
  prefix: '/api/varn-v2-tavio-app',
  electricityCurve: get<UnifiedMetricCurves>('station/energy_efficiency/v1/{stationId}/electricity_curve'),
  loadCurve: get('station/energy_efficiency/v1/{grid_id}/load_curve'),
  overview: get<EnergyEfficiencyOverview>('station/energy_efficiency/v1/{station_id}/overview'),
  periodElectricity: post<PeriodElectricityList>('load/run/v1/{id}/period/electricity'),
  gridNode: get('station/energy_efficiency/v1/{station_id}/grid_node'),
}

/** Common data: image upload, production time, in-service stations, telemetry, curves, things. */
export const general = {
  prefix: '/api/watchman',
  /** Answers the key of the picture. */
  upload: post<string>('work_modes/common/files/images/upload'),
  productionTime: get('work_modes/common/station/{id}/production_time'),
  inService: get('work_modes/common/stations/status_of_constructions/in_service'),
  detail: get('work_modes/common/telemetry/things/{thingId}/detail'),
  min: get('work_modes/common/things/{id}/tags/curves/5min'),
  accumulations: get('work_modes/common/things/{id}/tags/curves/accumulations'),
  assetManagement: get('work_modes/common/user/judge/metric/asset_management'),
  things: get('work_modes/common/users/templates/devices/things'),
  things2: get('work_modes/common/users/templates/things'),
}
