import type { ImageSourcePropType } from 'react-native'
import addUsers from '@/assets/img/services/add-users.png'
import alarms from '@/assets/img/services/alarm-management.png'
import ledger from '@/assets/img/services/asset-ledger.png'
import demand from '@/assets/img/services/demand-query.png'
import tasks from '@/assets/img/services/devops-log.png'
import settlement from '@/assets/img/services/e-billing.png'
import storageCalculation from '@/assets/img/services/ess-calculation.png'
import assessment from '@/assets/img/services/generation-assessment.png'
import returns from '@/assets/img/services/investment-estimation.png'
import monthlyReport from '@/assets/img/services/monthly-report.png'
import myStation from '@/assets/img/services/my-station.png'
import superBrain from '@/assets/img/services/om-duveraveri.png'
import opportunities from '@/assets/img/services/opt-management.png'
import bill from '@/assets/img/services/p-billing.png'
import powerFactor from '@/assets/img/services/pf-improve-calculate.png'
import archive from '@/assets/img/services/project-archive.png'
import funding from '@/assets/img/services/project-collection.png'
import projects from '@/assets/img/services/project-management.png'
import pvCalculation from '@/assets/img/services/pv-calculation.png'
import quickBuild from '@/assets/img/services/quick-station-build.png'
import efficiency from '@/assets/img/services/station-efficiency.png'
import board from '@/assets/img/services/task.png'
import type { ScreenName } from '@/hooks/useNavigate'
import type { PerWorkspace } from '@/workspace/types'

/** What a tile does: opens a screen or a web app of the support host, or only says something. */
export type ServiceAction =
  | ScreenName
  /** A path on the support host. */
  | { webApp: string }
  | { notice: string }
  /** Home or screen, whichever the user made it. */
  | { superBrain: true }

export interface ServiceEntry {
  /** The user needs this permission and that of the group. */
  id: string
  name: string
  desc?: string
  src: ImageSourcePropType
  onOk: ServiceAction
  /** Only for those who build stations, and not in demonstrations. */
  forBuilders?: boolean
}

export interface ServiceType {
  label: string
  /** Groups without one are open to everybody. */
  permission?: string
  entries: readonly ServiceEntry[]
}

export interface Hub {
  title: string
  columns: number
  /** Heights in a section, of all that stands around its rows and of a row. */
  frame: number
  row: number
  groups: readonly ServiceType[]
}

const webApps = {
  opportunities: {
    id: 'OpportunityManagement',
    name: '商机管理',
    src: opportunities,
    onOk: { webApp: '/mobile/busManagement' },
  },
  projects: { id: 'ProjectManagement', name: '项目管理', src: projects, onOk: { webApp: '/mobile/proManagement' } },
  tasks: { id: 'TaskDashboard', name: '任务看板', src: board, onOk: { webApp: '/mobile/taskKanban' } },
} satisfies Record<string, ServiceEntry>

export const hubs: PerWorkspace<Hub> = {
  '3.0': {
    title: '首页应用',
    columns: 2,
    frame: 42,
    row: 94,
    groups: [
      {
        label: '基础服务',
        permission: 'BasicServices',
        entries: [
          {
            id: 'MonthlyReport',
            name: '资产报告',
            desc: '月度报告生成',
            src: monthlyReport,
            onOk: 'MonthlyReportList',
          },
          { id: 'NewUsers', name: '新增用户', desc: '人员管理', src: addUsers, onOk: 'AddUser' },
        ],
      },
      {
        label: '智慧运营',
        permission: 'SmartOperation',
        entries: [
          {
            id: 'StationEfficiencyDashboard',
            name: '运行分析',
            desc: '场站运行分析',
            src: efficiency,
            onOk: 'StationEfficiencyDashboard',
          },
          {
            id: 'GenerationAssessment',
            name: '考核追踪',
            desc: '运维进度考核',
            src: assessment,
            onOk: 'powerGenerationEveluation',
          },
          { id: 'OMStats', name: '运维任务', desc: '运维任务管理', src: tasks, onOk: 'OmTasks' },
          { id: 'AlarmPage', name: '告警管理', desc: '场站告警管理', src: alarms, onOk: 'AlarmPage' },
          { id: 'PowerFactor', name: '功率因数', desc: '功率因数监测', src: powerFactor, onOk: 'PowerFactor' },
        ],
      },
      {
        label: '收益结算',
        permission: 'EarningsSettlement',
        entries: [
          { id: 'InvestmentEstimation', name: '收益追踪', desc: '投资回报周期', src: returns, onOk: 'AprTool' },
          { id: 'SettlementStats', name: '电费账单', desc: '电费账单管理', src: bill, onOk: 'ElectricityBill' },
        ],
      },
      {
        label: '投建管理',
        permission: 'IntegratedInvestmentAndConstruction',
        entries: [
          { ...webApps.opportunities, desc: '项目商机管理' },
          { ...webApps.projects, desc: '项目进度管理' },
          { ...webApps.tasks, desc: '待办任务跟进' },
        ],
      },
      {
        label: '增值服务',
        entries: [
          {
            id: 'PvCalculation',
            name: '光伏测算',
            desc: '计算投资回本周期',
            src: pvCalculation,
            onOk: 'PvCalculationCreateAndEdit',
          },
          {
            id: 'StorageCalculation',
            name: '配储测算',
            desc: '推荐配储场站',
            src: storageCalculation,
            onOk: { notice: '功能开发中 敬请期待...' },
          },
        ],
      },
    ],
  },
  '2.0': {
    title: '应用',
    columns: 4,
    frame: 78,
    row: 90,
    groups: [
      {
        label: '基础服务',
        permission: 'BasicServices',
        entries: [
          { id: 'MyStation', name: '我的电站', src: myStation, onOk: 'OverviewStations' },
          { id: 'ProjectFunding', name: '项目收资', src: funding, onOk: 'ContractManager', forBuilders: true },
          { id: 'QuickStationBuilding', name: '快速建站', src: quickBuild, onOk: 'StationBuild', forBuilders: true },
          { id: 'SuperOM', name: '运维超脑', src: superBrain, onOk: { superBrain: true } },
          { id: 'MonthlyReport', name: '月度报告', src: monthlyReport, onOk: 'MonthlyReportList' },
          { id: 'AssetLedger', name: '资产台账', src: ledger, onOk: 'AssetLedger' },
          { id: 'DemandQuery', name: '需量查询', src: demand, onOk: 'DemandQuery' },
        ],
      },
      {
        label: '投建一体化',
        permission: 'IntegratedInvestmentAndConstruction',
        entries: [
          { id: 'PvCalculation', name: '光伏测算', src: pvCalculation, onOk: 'PvCalculationCreateAndEdit' },
          webApps.opportunities,
          webApps.projects,
          webApps.tasks,
        ],
      },
      {
        label: '智慧运营',
        permission: 'SmartOperation',
        entries: [
          { id: 'GenerationAssessment', name: '发电考核', src: assessment, onOk: 'powerGenerationEveluation' },
          { id: 'OMLog', name: '运维任务', src: tasks, onOk: 'OmTasks' },
          { id: 'ProjectFiles', name: '项目档案', src: archive, onOk: 'AssetsFile' },
          { id: 'NewUsers', name: '新增用户', src: addUsers, onOk: 'AddUser' },
          { id: 'InvestmentEstimation', name: '收益追踪', src: returns, onOk: 'AprTool' },
          { id: 'PfImproveCalculate', name: 'PF改善测算', src: powerFactor, onOk: 'PfImproveCalculate' },
          { id: 'StationEfficiencyDashboard', name: '运行分析', src: efficiency, onOk: 'StationEfficiencyDashboard' },
        ],
      },
      {
        label: '收益结算',
        permission: 'EarningsSettlement',
        entries: [
          { id: 'PVBill', name: '光伏账单', src: bill, onOk: 'SettlementBill' },
          { id: 'ElectricitySettlement', name: '电费结算', src: settlement, onOk: 'AccountBill' },
        ],
      },
    ],
  },
}
