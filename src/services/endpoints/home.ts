import type { TenantIdentity } from './account.records'
import type { StringSwitchState } from './devices.records'
import type {
  AppBasicConfig,
  ApplicationCards,
  AssetsManageDetail,
  GenerationAssessmentSummary,
  HomeModuleInfo,
  MaintainBaseInfo,
  MaintainStationSummary,
  ParkStationCard,
  PowerMonitorInfo,
  Ranking,
  TagCurves,
  UpgradeAnnouncement,
  UpgradeTips,
} from './home.records'
import type { DeviceTopology } from './monitoring.records'
import type { PageResult } from './paging'
import type { SelfUseRatioPoint, StationProfitSummary } from './profit.records'
import type { PeriodProgress } from './projects.records'
import type { PerformanceRanking, ProvinceList } from './ranking.records'
import type { MonthRevenueAnalysis } from './revenue.records'
import type { StationBackground, StationIdentity } from './stations.records'
import type { MonthStatistics } from './tasks.records'
import { del, get, post, put } from './types'

/** Basic services: version, forced update, download link, backgrounds, update notes, announcements and upgrade tips; also a few station figures. */
export const appVersion = {
  prefix: '/api/varn-tavio-app/',
  newVersion: get('v1/basic/version'),
  checkForceUpdate: get('v1/basic/force_update'),
  /** Download address of the app package. */
  qrCode: get<string>('v1/basic/apk_url'),
  defaultBg: get('v1/basic/background/default?id={id}&isTavio={isTavio}'),
  deviceStatus: get('v2/devices/status/station/{station_id}'),
  stationBg: get('v1/basic/background?id={id}&isTavio={isTavio}'),
  uploadBg: post('v1/basic/background/upload?id={id}'),
  updateContent: get('v1/basic/update_content?isTavio={isTavio}'),
  getBackground: get<StationBackground>('v2/basic/background'),
  selfUse: get<{ dataList?: SelfUseRatioPoint[] }>('v3/stations/{stationId}/self_use_ratio/month_curve'),
  getStationsTotal: post<StationProfitSummary>('v3/stations/stations/{stationId}/profit'),
  topology: post<DeviceTopology>('v1/topology/topology_info/station_id/{stationId}'),
  getRevenueAnalysis: get<MonthRevenueAnalysis>('v4/revenue_analysis/profit/months/{station_id}/{year}'),
  getCurrentseries: get<StringSwitchState>('v1/series/current/inverterId/{inverterId}'),
  getElectricity: get<MonthRevenueAnalysis>('v4/revenue_analysis/electricity/months/{station_id}/{year}'),
  updateCurrentSeries: put<void>('v1/series/edit/{inverterId}'),
  total: post<StationProfitSummary>('v3/stations/stations/{stationId}/profit'),
  basicConfig: get<AppBasicConfig>('v1/basic/config'),
  addUserOrWatchAnnouncement: post<void>('notification/addUserOrWatchAnnouncement'),
  addUserUpgradeTips: post('notification/addUserUpgradeTips'),
  tips: post<UpgradeTips | undefined>('notification/upgrade/tips'),
  upgradeAnnouncement: get<UpgradeAnnouncement | undefined>('notification/upgrade_announcement'),
}

/** Home tab: identity, construction periods, first-priority station, station page, quick access. */
export const tabHome = {
  prefix: '/api/',
  idType: get('process-control/permission/stations/id_type'),
  identityInfo: get<{ tenantIdentityList?: TenantIdentity[] }>('process-control/permission/identity_info'),
  progressDetail: get<PeriodProgress>('process-control/progress/periods/{thingId}'),
  firstPriority: get<{ id: string | number } | undefined>('watchman/app/stations/first_priority/info'),
  stationPriority: get<{ tenantIdentity?: StationIdentity }>('watchman/app/stations/{id}/info'),
  stationPage: post('watchman/app/stations/page'),
  quickAccess: get('watchman/app/stations/quick_access'),
  deleteQuickAccess: del('watchman/app/users/quick_access/stations/{id}'),
  addQuickAccess: post('watchman/app/stations/{id}/quick_access'),
}

/** Product-app home pages. */
export const home = {
  prefix: '/api/varn-v2-tavio-app/homepage/v1',
  maintainBaseInfo: get<MaintainBaseInfo>('maintenance_manage/detail'),
  maintainModuleInfo: get<HomeModuleInfo>('modules/info'),
  powerMonitorInfo: get<PowerMonitorInfo>('carbon_monitor/basic/info'),
  powerMonitorStationCard: get<PageResult<ParkStationCard>>('station_card'),
  powerMonitorTagCurve: post<TagCurves>('tag_curve'),
  detail: get<AssetsManageDetail>('assets_manage/detail'),
  electricityRanking: post<Ranking>('electricity_ranking'),
  cardsInfo: post<ApplicationCards>('application_cards'),
}

/** O&M overview and the app home page choice. */
export const maintainDuverAveri = {
  prefix: '/api/varn-tavio-app/v4/',
  stationSummary: get<MaintainStationSummary>('maintain_super_brain/status/station/summary'),
  powerGenerationAssessment: get<GenerationAssessmentSummary>('maintain_super_brain/guarantees/e/progress/permission'),
  monthMaintainLog: get<MonthStatistics>('scene_maintain/curr_month/statistics'),
  powerGenerationRanking: post<PerformanceRanking>('stations/performance_ranks/e/months/page'),
  appHomePage: get<string | undefined>('user_tenant/app_home_page'),
  setAppHomePage: put('user_tenant/app_home_page?homePage={homePage}'),
}

/** Home rankings: provinces and cities, electricity and profit rankings. */
export const scoreRank = {
  prefix: '/api/varn-v2-tavio-app/homepage/v1/',
  allProvincesCities: get<ProvinceList>('all_provinces_cities'),
  electricityRanking: post<Ranking>('electricity_ranking'),
  profitRanking: post<Ranking>('profit_ranking'),
}
