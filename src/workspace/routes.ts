import type { TabScreen } from './tabs'
import type { PerWorkspace, Workspace } from './types'

/**
 * The names of all screens. Notifications, the platform's menus and stored data use them too:
 * a name never changes, odd spellings included.
 */
const shared = [
  // Session and personal centre
  'HHome',
  'Home',
  'TabsNavigationCenter',
  'Login',
  'CodeVerify',
  'LoginModal',
  'PlatformAgreement',
  'PersonHome',
  'SettingPage',
  'AboutUs',
  'AssetsFile',
  'RmdedDownload',
  // Pages that several features open
  'CameraPage',
  'MediaPage',
  'AlbumPage',
  'AutoCompletePage',
  'ImagePreviewPage',
  'PdfPreviewPage',
  'SearchList',
  'LocalSearchList',
  'SimpleSearchList',
  'BannerWebview',
  'VideoPlayer',
  'SupportWebView',
  'SupportWebViewQLMT',
  'IntroducePage',
  'SuggestionsPage',
  'ViewPage',
  'Questionnaire',
  // Stations and devices
  'StationDetail',
  'Monitor',
  'DeviceList',
  'deviceListNew',
  'DeviceDetail',
  'FaultDetail',
  'SeriesInfo',
  'InverterControlPage',
  'OverviewProgress',
  'OverviewStations',
  'StationMapPage',
  'nearlyGrid',
  'StationList',
  'SingleStationInfo',
  'series',
  'MaintainanceStations',
  // Messages, alarms and early warnings
  'SingleDevice',
  'MsDetail',
  'MsSetting',
  'MsList',
  'MsStationDetail',
  'AlarmPage',
  'AlarmDetail',
  'EarlyWarningPage',
  'EarlyWarningDetail',
  'AlarmNotification',
  'EarlyWarningNotification',
  'SystemMessageList',
  // Operation and maintenance
  'RelatedOperators',
  'OmTasks',
  'MaintenanceEvaluation',
  'DevOpsLog',
  'EditDevOpsLog',
  'DevOpsDetail',
  'TodoNotification',
  'TodoDetail',
  'TodoCenter',
  'OmTaskDetail',
  'MsTodoList',
  'OmManagement',
  'TodoEditor',
  'OMDuverAveri',
  'CapitalIndex',
  // Assets and revenue
  'Electrovalence',
  'AssetContract',
  'AssetsList',
  'StationInfo',
  'AssetDetail',
  'MonthBill',
  'AprTool',
  'PfImproveCalculate',
  'AssetLedger',
  'StationLedger',
  // Analysis and reports
  'RevenueAnalysis',
  'powerGenerationEveluation',
  'InvestmentReturn',
  'scoreRank',
  'scoreRankNew',
  'PowerMonitoringDetail',
  'DustAnalysis',
  'StationChartOrientation',
  'StationEfficiencyTrendAnalysisFullscreen',
  'DemandQuery',
  'DemandQueryMonthlyOverview',
  'StationEfficiencyList',
  'StationEfficiencyDashboard',
  'InefficientPowerGenerationDetail',
  'InefficientPowerGenerationDemo',
  'StationEfficiencyRank',
  'PowerFactor',
  'MonthlyReportDetail',
  'MonthlyReportList',
  'ZeloSuggestion',
  // Bills
  'SettlementBill',
  'SettlementBillDetails',
  'HistoricalBills',
  'AccountBill',
  'AccountBillDetail',
  // Building stations
  'DeviceScan',
  'ScanContent',
  'StationBuild',
  'StationBuildCycle',
  'MeterConfigure',
  'MeterRead',
  'MeterData',
  'projectAgent',
  'fileUpLoad',
  'ContractManager',
  'ContractEdit',
  'ProjProgress',
  'AddressSearch',
  'CitySearch',
  'TenantCreate',
  'ProjectSchedule',
  'AddUser',
  // Banks and investment
  'BankProjectList',
  'LimitApproval',
  'BankProjectDetail',
  'CreditReview',
  'PvCalculationList',
  'CalculationResult',
  'PvCalculationProjectInfo',
  'PvCalculationCreateAndEdit',
  // Samples of the components
  'CameraDemo',
  'SwitchDemo',
  'AnimationDemo',
] as const

/** Screens that one workspace has alone. */
const own = {
  '3.0': [
    'MoreAppPage',
    'EnergyStoreDeviceDetail',
    'PCSDeviceDetail',
    'BMSDeviceDetail',
    'ElectricityBill',
    'StoreBillDetail',
  ],
  '2.0': [],
} as const

export type SharedRoute = (typeof shared)[number]
export type RouteName = SharedRoute | (typeof own)[Workspace][number]

export const routeNames: PerWorkspace<readonly RouteName[]> = {
  '3.0': [...shared, ...own['3.0']],
  '2.0': [...shared, ...own['2.0']],
}

/** Small screens for developers; no build for users has them. */
export type SampleName =
  'ListSample' | 'PickSample' | 'SearchSample' | 'DemoGallery' | 'ComponentStates' | 'ChartSample' | 'GraphSample'

/** Screens before a workspace is open. */
type OutsideName = 'LandingPage' | 'LoginPage' | 'CodeVerifyPage'

declare global {
  namespace ReactNavigation {
    // What a screen takes is declared beside the screen.
    interface RootParamList extends Record<RouteName | TabScreen | SampleName | OutsideName, object | undefined> {}
  }
}
