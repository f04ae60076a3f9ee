import { noSwipeBack, ownHeader, type ScreenTable } from '@/components/page/screenTable'

const screens = {
  RevenueAnalysis: {
    load: {
      '3.0': () => import('./RevenueAnalysis/RevenueAnalysis'),
      '2.0': () => import('@v2/pages/analysis/RevenueAnalysis/RevenueAnalysis'),
    },
    subject: ['id', 'stationId', 'systemId'],
  },
  powerGenerationEveluation: { load: () => import('./powerGenerationEveluation/powerGenerationEveluation') },
  InvestmentReturn: { load: () => import('./InvestmentReturn/InvestmentReturn') },
  scoreRank: {
    load: {
      '3.0': () => import('./scoreRank/scoreRank'),
      '2.0': () => import('@v2/pages/analysis/scoreRank/scoreRank'),
    },
    options: ownHeader,
    subject: ['date'],
  },
  scoreRankNew: {
    load: () => import('./scoreRankNew/scoreRankNew'),
    options: ownHeader,
    subject: ['date'],
  },
  PowerMonitoringDetail: {
    load: () => import('./PowerMonitoringDetail/PowerMonitoringDetail'),
    subject: ['stationId'],
  },
  DustAnalysis: { load: () => import('./DustAnalysis/DustAnalysis'), subject: ['id'] },
  StationChartOrientation: {
    load: () => import('./StationChartOrientation/StationChartOrientation'),
    options: { ...ownHeader, ...noSwipeBack },
    subject: ['stationId'],
  },
  StationEfficiencyTrendAnalysisFullscreen: {
    load: () => import('./StationEfficiencyTrendAnalysisFullscreen/StationEfficiencyTrendAnalysisFullscreen'),
    options: { ...ownHeader, ...noSwipeBack },
  },
  StationEfficiencyList: { load: () => import('./StationEfficiencyList/StationEfficiencyList') },
  StationEfficiencyDashboard: {
    load: {
      '3.0': () => import('./StationEfficiencyDashboard/StationEfficiencyDashboard'),
      '2.0': () => import('@v2/pages/analysis/StationEfficiencyDashboard/StationEfficiencyDashboard'),
    },
  },
  StationEfficiencyRank: { load: () => import('./StationEfficiencyRank/StationEfficiencyRank') },
  InefficientPowerGenerationDetail: {
    load: {
      '3.0': () => import('./InefficientPowerGenerationDetail/SystemHealthDetail'),
      '2.0': () => import('./InefficientPowerGenerationDetail/StationHealthDetail'),
    },
    subject: ['stationId', 'systemId'],
  },
  InefficientPowerGenerationDemo: {
    load: () => import('./InefficientPowerGenerationDemo/InefficientPowerGenerationDemo'),
  },
  PowerFactor: { load: () => import('./PowerFactor/PowerFactor') },
  DemandQuery: { load: () => import('./DemandQuery/DemandQuery'), options: ownHeader },
  DemandQueryMonthlyOverview: {
    load: () => import('./DemandQueryMonthlyOverview/DemandQueryMonthlyOverview'),
    options: ownHeader,
    subject: ['stationId'],
  },
} satisfies ScreenTable
export default screens
