import type { MaintainDailyReportContent, PvReportContent } from '@/services/endpoints/tasks.records'
import { toFixed } from '@/utils/convert/values'
import { MISSING } from '@/utils/number'
import { PLAIN_NUMBER } from '../form/plainNumber'

interface ReportField {
  key: keyof PvReportContent
  label: string
  /** Of a figure; texts have none. */
  unit?: string
  /** People add it; all else the platform knows. */
  isEntered?: true
}

/** The day of a station, in the order in which it is told. */
export const reportFields: readonly ReportField[] = [
  { key: 'weather', label: '天气' },
  { key: 'dailyE', label: '日发电量', unit: 'kWh' },
  { key: 'monthlyEHours', label: '月发电小时数', unit: 'h' },
  { key: 'monthlyE', label: '月累计发电量', unit: 'kWh' },
  { key: 'monthlyPlannedE', label: '月计划发电量', unit: 'kWh' },
  { key: 'monthlyCompletionRate', label: '本月发电完成率', unit: '%' },
  { key: 'yearlyE', label: '年累计发电量', unit: 'kWh' },
  { key: 'dailyPowerLoss', label: '日运维损失电量', unit: 'kWh', isEntered: true },
  { key: 'monthlyPowerLoss', label: '月累计运维损失电量', unit: 'kWh' },
  { key: 'dailyNonMaintenancePowerLoss', label: '日非运维损失电量', unit: 'kWh', isEntered: true },
  { key: 'monthlyNonMaintenancePowerLoss', label: '月累计非运维损失电量', unit: 'kWh' },
  { key: 'stationDefects', label: '场站缺陷', isEntered: true },
  { key: 'workProgress', label: '工作开展情况', isEntered: true },
  { key: 'safetyManagement', label: '安全管理情况', isEntered: true },
]

export const twoDecimals = (figure: number) => toFixed.call(figure, 2)

/** What a report tells in one of its fields. A figure of 0 counts as none. */
export function reportText(report: PvReportContent | undefined, { key, unit }: ReportField): string {
  const value = report?.[key]
  if (!unit) return String(value || MISSING)
  // The rate is a fraction.
  const figure = Number(value) * (unit === '%' ? 100 : 1)
  return figure ? twoDecimals(figure) : MISSING
}

type Loss = PvReportContent['dailyPowerLoss']

/** A loss as it was typed, or none where that is no figure. */
export const lossOf = (typed: Loss) => (PLAIN_NUMBER.test(String(typed)) ? Number(typed) : null)

/** The report as the platform takes it. A button above an open keyboard is pressed while a loss is still a text. */
export function sentReport(content?: MaintainDailyReportContent): MaintainDailyReportContent | undefined {
  const report = content?.pvReportContent
  if (!report) return content
  const { dailyPowerLoss, dailyNonMaintenancePowerLoss } = report
  return {
    pvReportContent: {
      ...report,
      dailyPowerLoss: lossOf(dailyPowerLoss),
      dailyNonMaintenancePowerLoss: lossOf(dailyNonMaintenancePowerLoss),
    },
  }
}

/** Whether a loss was typed that is no figure: it would not be sent. */
export const isWrongLoss = (loss: Loss) => typeof loss === 'string' && loss !== '' && lossOf(loss) === null
