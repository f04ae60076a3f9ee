import type { DustAnalysisParams } from './DustAnalysis/DustAnalysis'
import type { RevenueAnalysisParams } from './RevenueAnalysis/system'
import type { RankingParams } from './ranking/months'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      RevenueAnalysis: RevenueAnalysisParams | undefined
      DustAnalysis: DustAnalysisParams | undefined
      scoreRank: RankingParams | undefined
      scoreRankNew: RankingParams | undefined
    }
  }
}
