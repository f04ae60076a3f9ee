import type { MonthPriceTemplate, PriceScopeDay, PriceTemplate, PriceTimeRange, RunOverview } from './bills.records'
import type { BillRecord, EnterpriseList } from './electricityBills.records'
import type { BillStatusOverview, NewBillRecord } from './newBills.records'
import type { PageResult } from './paging'
import type { SettlementDetail, SettlementFileLink, SettlementStatementItem } from './statements.records'
import type { StorageSettlementDetail } from './storageStatement.records'
import { get, post, put } from './types'

/** Bills and settlement detail. */
export const bills = {
  prefix: '/api/varn-tavio-app/v1/bills/',
  getEnterpriseList: get<EnterpriseList>('businesses'),
  getBillStatusCount: get('current_month/count'),
  getBillDetail: get<SettlementDetail>('settlement/id/{id}'),
  getBillList: post<PageResult<BillRecord>>('page'),
}

/** Bills. */
export const newBills = {
  prefix: '/api/varn-v2-tavio-app',
  /** All at once, without pages. */
  index: post<PageResult<NewBillRecord>>('bills/v1/page'),
  statusOverview: post<BillStatusOverview>('bills/v1/status_overview'),
}

/** Settlements. */
export const billsV2 = {
  prefix: '/api/varn-v2-tavio-app',
  approval: put('settlements/v1/approval/{id}'),
  /** For the sun's electricity or for a storage. */
  show: get<SettlementDetail & StorageSettlementDetail>('settlements/v1/{id}'),
  file: get<SettlementFileLink>('settlements/v1/{id}/file'),
}

/** Settlement statements. */
export const accountBill = {
  prefix: '/api/varn-tavio-app/v4/',
  getAccountBillList: post<PageResult<SettlementStatementItem>>('settlements/page'),
}

/** Electricity price templates, tenant station overview and banner. */
export const electrovalence = {
  prefix: '/api',
  timeRange: get<PriceTimeRange>('varn-tavio-app/v1/electricity_price_template/time_period/{stationId}'),
  template: post<MonthPriceTemplate>('varn-tavio-app/v1/electricity_price_template/month'),
  basicInfo: get('report/app/station/under_tenant/basic_info'),
  runInfo: get<RunOverview>('varn-tavio-app/v1/stations/tenant/running/overview'),
  getBanner: get('varn-tavio-app/v1/basic/banner'),
  getStationsList: post('varn-tavio-app/v1/stations/tenant/stations/running/page'),
}

/** Price templates. */
export const price = {
  prefix: '/api/varn-v2-tavio-app',
  dayDetail: post<PriceTemplate>('price_templates/v1/day/detail'),
  scope: post<{ dataList?: PriceScopeDay[] }>('price_templates/v1/day/scope'),
  monthDetail: post<PriceTemplate>('price_templates/v1/month/detail'),
}
