import type { MonthlyReportParams } from './MonthlyReportDetail/MonthlyReportDetail'
import type { ZeloSuggestionParams } from './ZeloSuggestion/ZeloSuggestion'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      MonthlyReportDetail: MonthlyReportParams
      ZeloSuggestion: ZeloSuggestionParams
    }
  }
}
