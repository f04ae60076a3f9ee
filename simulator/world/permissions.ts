import type { PermissionEntry } from '@/services/endpoints/account.records'
import type { Account } from './people'
import type { Prompts } from './prompts'

/** Everything on the app's screens that the platform can allow or forbid, by feature. */
const componentIds = [
  // Tabs and homes
  ...['TabHome', 'TabApplication', 'TabMessage', 'SuggestionsPage'],
  ...['TabHome_Banner_Income', 'Home_App_List', 'Banner', 'AssetOverview', 'EarningsAndGenerationTrend'],
  ...['PerformanceRanking', 'PerformanceRanking_Income', 'SocialContribution', 'StationOperation', 'NewGridConnection'],
  // Groups of the service hub
  ...['BasicServices', 'SmartOperation', 'EarningsSettlement', 'IntegratedInvestmentAndConstruction'],
  // Services
  ...['MonthlyReport', 'NewUsers', 'StationEfficiencyDashboard', 'GenerationAssessment', 'OMStats', 'AlarmPage'],
  ...['PowerFactor', 'InvestmentEstimation', 'SettlementStats', 'OpportunityManagement', 'ProjectManagement'],
  ...['TaskDashboard', 'PvCalculation', 'StorageCalculation', 'MyStation', 'ProjectFunding', 'QuickStationBuilding'],
  ...['SuperOM', 'AssetLedger', 'DemandQuery', 'OMLog', 'ProjectFiles', 'PfImproveCalculate', 'PVBill'],
  ...['ElectricitySettlement', 'InvestmentReturn'],
  // Buttons
  ...['StationList_page_QuickAccess', 'StationDetail_EditProject', 'CostSetting'],
  ...['InverterControllerDevice', 'InverterControllerStation'],
  ...['AlarmPage_Todo', 'AlarmPage_ClearAlarm', 'DeviceAlarmTransferToDoButton', 'TransferToDoButton', 'ToDoMessage'],
  ...['OMStats_AddTodo', 'MaintenanceEvaluation', 'Message_Ok', 'ProjectFunding_Add', 'ProjectFunding_Edit'],
  ...['DeviceList', 'DeviceList_tab_Inverter', 'DeviceList_tab_Collector', 'DeviceList_tab_EnvironmentalTester'],
]

/** Opens the invitation to the satisfaction survey after a login. */
const SURVEY = 'ShowQuestionnaire'

export const permissionsOf = ({ permitted }: Account, { satisfaction }: Prompts): PermissionEntry[] => [
  ...componentIds.map((componentId) => ({ componentId, enable: permitted(componentId) })),
  { componentId: SURVEY, enable: satisfaction },
]
