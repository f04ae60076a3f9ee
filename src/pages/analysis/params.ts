import type { RevenueAnalysisParams } from './RevenueAnalysis/system'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      RevenueAnalysis: RevenueAnalysisParams | undefined
    }
  }
}
