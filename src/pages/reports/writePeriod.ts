import type { MonthlyReportItem } from '@/services/endpoints/reports.records'
import { getMoment } from '@/utils/dates'

/** First and last day of a report. */
export const writePeriod = (
  { reportBeginDate, reportEndDate }: Partial<Pick<MonthlyReportItem, 'reportBeginDate' | 'reportEndDate'>>,
  joint: string,
) => [reportBeginDate, reportEndDate].map((date) => getMoment(date, 'YYYY/MM/DD')).join(joint)
