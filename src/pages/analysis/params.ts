import type { DemandRecord } from '@/services/endpoints/demand.records'
import type { DustAnalysisParams } from './DustAnalysis/DustAnalysis'
import type { InefficientDetailParams } from './InefficientPowerGenerationDetail/params'
import type { PowerMonitoringParams } from './PowerMonitoringDetail/PowerMonitoringDetail'
import type { RevenueAnalysisParams } from './RevenueAnalysis/system'
import type { RankingParams } from './ranking/months'
import type { StationChartParams } from './StationChartOrientation/StationChartOrientation'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      DemandQueryMonthlyOverview: Pick<DemandRecord, 'stationId' | 'stationName' | 'connectionDate'>
      RevenueAnalysis: RevenueAnalysisParams | undefined
      PowerMonitoringDetail: PowerMonitoringParams | undefined
      StationChartOrientation: StationChartParams | undefined
      DustAnalysis: DustAnalysisParams | undefined
      InefficientPowerGenerationDetail: InefficientDetailParams | undefined
      scoreRank: RankingParams | undefined
      scoreRankNew: RankingParams | undefined
    }
  }
}
