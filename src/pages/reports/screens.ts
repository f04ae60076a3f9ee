import type { ScreenTable } from '@/components/page/screenTable'

const screens = {
  MonthlyReportList: { load: () => import('./MonthlyReportList/MonthlyReportList') },
  MonthlyReportDetail: { load: () => import('./MonthlyReportDetail/MonthlyReportDetail'), subject: ['id'] },
  ZeloSuggestion: { load: () => import('./ZeloSuggestion/ZeloSuggestion'), subject: ['desc'] },
} satisfies ScreenTable
export default screens
