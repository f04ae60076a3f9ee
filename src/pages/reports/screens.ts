import type { ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  MonthlyReportList: {},
  MonthlyReportDetail: { subject: ['id'] },
  ZeloSuggestion: {},
}
export default screens
