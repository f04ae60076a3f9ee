import type {
  AbnormalStations,
  AprStation,
  AprYieldResult,
  AssetBasicInfo,
  AssetMonthlyCurves,
  AssetOverviewData,
  AssetRelationInfo,
  AssetStatisticsInfo,
  AssetsFileItem,
  ConstructionStatistics,
  FoundAsset,
  RunningAsset,
  SignedContract,
} from './assets.records'
import type { MonthBillData } from './bills.records'
import type {
  InverterLedgerDetail,
  LedgerDevice,
  LedgerDeviceSummary,
  LedgerStation,
  LedgerStationBasic,
  LedgerStationDetail,
  LedgerStationHeader,
} from './ledger.records'
import type { PageResult } from './paging'
import type { DailyProfitSegment } from './profit.records'
import type { DailyWeather, DistrictOption } from './stations.records'
import { get, post } from './types'

/** The user's assets. */
export const asset = {
  prefix: '/api/varn-tavio-app/v4/asset',
  summary: get('my/summaries'),
  nearlyGrid: get('my/nearly_grid/info'),
  statistics: get('my/scene_maintain/statistics'),
  bill: get('my/bills/count'),
  guarantee: get('my/guarantee/e/curr_month/progresses'),
  refund: get('my/roi/today'),
  profitCurve: get('my/profit/curve/months'),
  elecCurve: get('my/elec/curve/months'),
  detail: get('my/profit_elec/detail'),
  status: post<AbnormalStations>('list/status/page'),
  contribution: get('my/social/contribution'),
  overview: get<AssetOverviewData>('my/overview'),
  monthlyCurve: get<AssetMonthlyCurves>('my/curve/months'),
  statisticsInfo: get<AssetStatisticsInfo>('my/statistics/info'),
}

/** Asset lists. */
export const assets = {
  prefix: '/api/varn-tavio-app',
  buildSta: get<ConstructionStatistics>('v4/asset/list/construction/status/statistics'),
  indexRun: post<PageResult<RunningAsset>>('v4/asset/list/running/page'),
  searchStation: post<PageResult<FoundAsset>>('v4/asset/list/page/alias'),
  index: post('v4/asset/list/status/page'),
  statistics: get('v4/asset/list/status/statistics'),
}

/** Station ids, basic information and relations. */
export const assetsList = {
  prefix: '/api/watchman/app',
  ids: get<{ dataList?: string[] }>('stations/ids'),
  info: post<AssetBasicInfo>('v2/stations/{id}/info/basic'),
  relation: get<AssetRelationInfo>('stations/{id}/info/relation'),
}

/** Contract assets. */
export const assetsFile = {
  prefix: '/api/voroza/app/',
  assetsList: get('asset/has_contract_asset'),
  allAssets: get<PageResult<AssetsFileItem>>('asset/all_asset'),
  index: get<{ dataList?: SignedContract[] }>('asset/contract'),
}

/** Station profit segments, weather, month bill, self-use curve. */
export const stationinfo = {
  prefix: '/api/watchman/app',
  today: post<{ dataList?: DailyProfitSegment[] }>('v2/stations/{stationId}/profits/segments'),
  weather: post<{ dataList?: DailyWeather[] }>('stations/{stationId}/weathers'),
  bill: get<MonthBillData>('v2/stations/{stationId}/bill/month/offset/{offset}'),
  selfuse: get('stations/{stationId}/self_use_ratio/month_curve'),
}

/** Asset ledgers. */
export const ledger = {
  prefix: '/api/varn-tavio-app/assets/ledgers',
  stations: post<PageResult<LedgerStation>>('stations/page'),
  areas: get<PageResult<DistrictOption>>('stations/areas/summary'),
  constructionStatus: get('stations/construction_status/summary'),
  stationLedgerBasicInfo: get<LedgerStationHeader>('stations/{station_id}/basic'),
  stationLedgerDetail: get('stations/{station_id}/details'),
  stationV2LedgerDetail: get<LedgerStationDetail>('v2/stations/{systemId}/details'),
  inverterLedgerDetail: get<InverterLedgerDetail>('devices/inverter/{inverterId}/details'),
}

/** Ledger of systems and devices. */
export const ledgerV2 = {
  prefix: '/api/varn-v2-tavio-app/assets/ledger/v1/',
  systemInfo: get<LedgerStationBasic>('basic/info'),
  deviceInfo: get<LedgerDeviceSummary>('device/info'),
  devicePage: post<PageResult<LedgerDevice>>('device/page'),
}

/** Yearly yield and station cost. */
export const apr = {
  prefix: '/api/watchman/app',
  index: post<PageResult<AprStation>>('v2/stations/year_yield/page'),
  update: post<AprYieldResult>('stations/{stationId}/cost'),
}
