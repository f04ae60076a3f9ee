import cos from '@/assets/img/home/cos.png'
import createPower from '@/assets/img/home/create-power.png'
import billing from '@/assets/img/home/p-billing.png'
import runAnalysis from '@/assets/img/home/run-analysis.png'
import runTask from '@/assets/img/home/run-task.png'
import type { ScreenName } from '@/hooks/useNavigate'
import type { ApplicationCode } from './useCardsInfo'

interface Entry {
  title: string
  /** What the count counts. */
  desc: string
  unit: string
  picture: number
  route: ScreenName
  params?: object
}

/** The tile of each application. */
export const entries: Readonly<Record<ApplicationCode, Entry>> = {
  SettlementStats: { title: '电费账单', desc: '未支付', unit: '单', picture: billing, route: 'ElectricityBill' },
  PowerFactor: { title: '功率因数', desc: '需关注场站', unit: '场站', picture: cos, route: 'PowerFactor' },
  OMStats: { title: '运维任务', desc: '逾期待接收', unit: '个', picture: runTask, route: 'OmTasks' },
  GenerationAssessment: {
    title: '考核追踪',
    desc: '当前落后进度场站',
    unit: '座',
    picture: createPower,
    route: 'powerGenerationEveluation',
  },
  StationEfficiencyDashboard: {
    title: '运行分析',
    desc: '需关注场站',
    unit: '座',
    picture: runAnalysis,
    route: 'StationEfficiencyDashboard',
    params: {},
  },
}
