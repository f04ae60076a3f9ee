/** Pages that the tracking server knows by their own names. */
const ownNames = [
  'Login',
  'PersonHome',
  'AboutUs',
  'AssetsFile',
  'SettingPage',
  'CodeVerify',
  'PlatformAgreement',
  'AssetContract',
  'AssetsList',
  'StationInfo',
  'Monitor',
  'Electrovalence',
  'ProjectAgent',
  'FileUpLoad',
  'AssetDetail',
  'HHome',
  'LoginModal',
  'CameraPage',
  'ContractManager',
  'ContractEdit',
  'AddressSearch',
  'CitySearch',
  'AutoCompletePage',
  'TenantCreate',
  'CameraDemo',
  'MediaPage',
  'AlbumPage',
  'ImagePreviewPage',
  'PdfPreviewPage',
  'ProjProgress',
  'SingleDeviceDetail',
  'MsDetail',
  'MsSetting',
  'MsList',
  'SwitchDemo',
  'MsStationDetail',
  'MonthBill',
  'ProjectSchedule',
  'AprTool',
  'RevenueAnalysis',
  'EditDevOpsLog',
  'StationBuildCycle',
  'MeterConfigure',
  'MeterRead',
  'DeviceScan',
  'ScanContent',
  'MeterData',
  'AddUser',
  'DevOpsDetail',
  'CreditReview',
  'BankProjectList',
  'BankProjectDetail',
  'LimitApproval',
  'SearchList',
  'StationDetail',
  'SingleStationInfo',
  'StationMapPage',
  'seriesPage',
  'BannerWebview',
  'VideoPlayer',
  'StationTogoGraph',
  'SettlementBillDetails',
  'HistoricalBills',
  'DeviceDetail',
  'DeviceList',
  'FaultDetail',
  'AnimationDemo',
  'CapitalIndex',
  'MaintainanceStations',
  'AccountBill',
  'AccountBillDetail',
  'SupportWebView',
  'SupportWebViewQLMT',
  'DustAnalysis',
  'PowerMonitoringDetail',
  'IntroducePage',
  'ViewPage',
  'SuggestionsPage',
  'MonthlyReportDetail',
  'MonthlyReportList',
  'ZeloSuggestion',
  'StationChartOrientation',
  'StationLedger',
  'projectAgent',
  'fileUpLoad',
  'SingleDevice',
  'PfImproveCalculate',
  'EarlyWarningPage',
  'EarlyWarningDetail',
  'singleStation',
  'LocalSearchList',
  'deviceListNew',
  'series',
  'StationEfficiencyTrendAnalysisFullscreen',
  'TodoNotification',
  'MsTodoList',
  'StationEfficiencyList',
  'StationEfficiencyDashboard',
  'InefficientPowerGenerationDetail',
  'PvCalculationList',
  'CalculationResult',
  'PvCalculationProjectInfo',
  'PvCalculationCreateAndEdit',
  'SeriesInfo',
  'Questionnaire',
  'StationEfficiencyRank',
  'TabMine',
  'EarlyWarningNotification',
]

const otherNames: Record<string, string> = {
  Home: 'HomePage_page',
  scoreRankNew: 'ScoreRankNew',
  TabsNavigationCenter: 'TabsNavigationDemo',
  AssetLedger: 'AssetLedger_page',
  OverviewProgress: 'OverviewProgress_page',
  DemandQuery: 'DemandQueryPage',
  OverviewStations: 'OverviewStations_page',
  DemandQueryMonthlyOverview: 'DemandQueryMonthlyOverviewPage',
  TabHome: 'TabHome_page',
  TodoDetail: 'TodoDetailPage',
  RmdedDownload: 'RecommendedDownload',
  TodoCenter: 'TodoCenterPage',
  DevOpsLog: 'DevOpsLog_page',
  TodoEditor: 'TodoEditorPage',
  StationBuild: 'StationBuild_page',
  SimpleSearchList: 'SimpleSearchListPage',
  StationList: 'StationList_page',
  AlarmNotification: 'AlarmNotificationPage',
  SettlementBill: 'SettlementBill_page',
  OmManagement: 'OmManagementPage',
  powerGenerationEveluation: 'PowerGenerationEveluation',
  AlarmPage: 'AlarmPagePage',
  nearlyGrid: 'NearlyGrid',
  AlarmDetail: 'AlarmDetailPage',
  OMDuverAveri: 'OMDuverAveri_page',
  RelatedOperators: 'RelatedOperatorsPage',
  InvestmentReturn: 'InvestmentReturn_page',
  Services: 'TabApplication',
  scoreRank: 'ScoreRank',
  Messages: 'TabMessage',
}

/** The tabs of a page, and the prefix of their ids. */
const tabs = {
  ProjProgress: { prefix: 'ProjProgress', suffixes: ['declaring', 'building', 'netting', 'delivering'] },
  OverviewStations: { prefix: 'OverviewStations_page', suffixes: ['Running', 'Debugging', 'Building'] },
  RevenueAnalysis: { prefix: 'RevenueAnalysis', suffixes: ['ProfitAnalysis', 'ElectricAnalysis'] },
  StationDetail: { prefix: 'StationDetail', suffixes: ['Profit', 'Run', 'Project'] },
  StationList: { prefix: 'StationList', suffixes: ['All', 'Quick'] },
  SettlementBill: { prefix: 'SettlementBill_page', suffixes: ['CurrentPeriod', 'ExceedPeriod'] },
  DeviceList: { prefix: 'DeviceList', suffixes: ['Inverter', 'Collector', 'EnvironmentalTester'] },
  InvestmentReturn: { prefix: 'InvestmentReturn_page', suffixes: ['Profit', 'Generation'] },
  MaintainanceStations: { prefix: 'MaintainanceStations', suffixes: ['abnormal', 'normal', 'total'] },
  scoreRank: { prefix: 'ScoreRank', suffixes: ['Income', 'Generation'] },
  StationLedger: {
    prefix: 'StationLedger',
    suffixes: ['stationBasicInfo', 'stationMaintainInfo', 'stationLocationInfo', 'deviceSummary'],
  },
  AlarmNotification: { prefix: 'AlarmNotificationPage', suffixes: ['alarm', 'deviceAlarm'] },
  AlarmPage: { prefix: 'AlarmPagePage', suffixes: ['Current', 'History'] },
  EarlyWarningPage: { prefix: 'EarlyWarningPage', suffixes: ['Current', 'History'] },
  MsTodoList: { prefix: 'MsTodoList', suffixes: ['todo', 'completed'] },
  StationEfficiencyRank: { prefix: 'StationEfficiencyRank', suffixes: ['inefficient', 'excellent'] },
} as const satisfies Record<string, { prefix: string; suffixes: readonly string[] }>

type PagesWithTabs = typeof tabs

/** Such as "AlarmPage-Tab-Current". */
export type TabName = {
  [Page in keyof PagesWithTabs]: `${Page}-Tab-${PagesWithTabs[Page]['suffixes'][number]}`
}[keyof PagesWithTabs]

export interface PageEntry {
  componentId: string
  /** By page name, "-Tab-" and the tab's own name. */
  tabs?: Record<string, { componentId: string }>
}

function entry(page: string, componentId: string): [string, PageEntry] {
  const own = page in tabs && tabs[page as keyof PagesWithTabs]
  if (!own) return [page, { componentId }]
  const ids = own.suffixes.map((tab) => [`${page}-Tab-${tab}`, { componentId: `${own.prefix}_tab_${tab}` }])
  return [page, { componentId, tabs: Object.fromEntries(ids) }]
}

/** The words of the tracking server for the app's pages and their tabs, sent as they stand. */
export const PAGE_COMPONENT_MAP: Record<string, PageEntry> = Object.fromEntries([
  ...ownNames.map((page) => entry(page, page)),
  ...Object.entries(otherNames).map(([page, componentId]) => entry(page, componentId)),
])

/** Empty for a page that the server does not know. */
export function componentIdOf(name: string): string {
  const [page = ''] = name.split('-Tab-')
  const found = PAGE_COMPONENT_MAP[name] ?? PAGE_COMPONENT_MAP[page]?.tabs?.[name]
  return found?.componentId ?? ''
}
