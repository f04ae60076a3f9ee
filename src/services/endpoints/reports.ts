import type { PageResult } from './paging'
import type { MonthlyReport, MonthlyReportItem } from './reports.records'
import { get, post } from './types'

/** Monthly management reports. */
export const monthlyReport = {
  prefix: '/api/varn-tavio-app',
  index: post<PageResult<MonthlyReportItem>>('v1/management_reports/month/page'),
  show: get<MonthlyReport>('v1/management_reports/month/reports/{reportId}'),
}
