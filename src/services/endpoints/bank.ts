import type { BankCount, BankEnergy, BankPeriodInfo } from './bank.records'
import type { CreditBank, CreditProject } from './contracts.records'
import type {
  ApproveOverview,
  BuildingOverview,
  FinanceParam,
  FinanceProjectRecord,
  RejectReason,
} from './finance.records'
import type { PageResult } from './paging'
import type { SevenDayProfit } from './profit.records'
import { get, post } from './types'

/** Bank finance projects. */
export const financialBanks = {
  prefix: '/api/varn-tavio-app/',
  getCreditList: post<PageResult<FinanceProjectRecord>>('v1/finance/projects/credit/page'),
  getBuildList: post<PageResult<FinanceProjectRecord>>('v1/finance/projects/page/building'),
  getGridList: post<PageResult<FinanceProjectRecord>>('v3/finance/projects/page/netting'),
  getTerminationList: post<PageResult<FinanceProjectRecord>>('v1/finance/projects/page/finished'),
  getParams: get<{ dataList?: FinanceParam[] }>('v1/finance/{id}/period/params'),
  getProjectInfo: get<{ dataList?: FinanceParam[] }>('v1/finance/{id}/period/params'),
  getBankCount: get<BankCount>('v1/finance/count'),
  getRejectReason: get<{ dataList?: RejectReason[] }>('v1/finance/reject_reasons'),
  reject: get('v1/finance/{id}/reject'),
  quotaApprove: get('v1/finance/{id}/approve/quota'),
  approve: get('v1/finance/{id}/approve'),
  approveOverview: get<ApproveOverview>('v1/finance/overview/approve/{id}'),
  overviewBuilding: get<BuildingOverview>('v1/finance/overview/building/{id}'),
  getPeriodInfo: get<BankPeriodInfo>('v3/finance/period'),
}

/** Banks and bank projects. */
export const bank = {
  prefix: '/api/varn-tavio-app/bank/',
  bankProject: get<{ dataList?: CreditProject[] }>('{id}/projects'),
  allBank: get<{ dataList?: CreditBank[] }>('all'),
  runInfo: get('stations/running'),
}

/** Finance period status and reject reasons. */
export const bankHome = {
  prefix: '/api/process-control/finance/',
  getStatusInfo: get('period'),
  getRejectReason: get('reject_reasons'),
}

/** Electricity and capacity of all bank stations. */
export const electricity = {
  prefix: '/api/varn-tavio-app/v3/bank/',
  getElectrityInfo: get<BankEnergy>('all/electricity_capacity'),
}

/** Recent running of a station. */
export const productions = {
  prefix: '/api/varn-tavio-app/v3/',
  getSevenProfit: get<SevenDayProfit>('stations/station/running/{id}/recent'),
}
