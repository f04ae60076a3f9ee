import cos from '@/assets/img/home/cos.png'
import createPower from '@/assets/img/home/create-power.png'
import billing from '@/assets/img/home/p-billing.png'
import runAnalysis from '@/assets/img/home/run-analysis.png'
import runTask from '@/assets/img/home/run-task.png'
import type { ScreenName } from '@/hooks/useNavigate'
import type { ApplicationCode } from '../EntryCard/useCardsInfo'

interface Entry {
  title: string
  desc: string
  /** Whose count the tile shows. */
  code: ApplicationCode
  unit: string
  picture: number
  route: ScreenName
}

export const entries: readonly Entry[] = [
  {
    title: '电费账单',
    desc: '未支付',
    code: 'SettlementStats',
    unit: '单',
    picture: billing,
    route: 'ElectricityBill',
  },
  { title: '功率因数', desc: '需关注场站', code: 'PowerFactor', unit: '场站', picture: cos, route: 'PowerFactor' },
  { title: '运维任务', desc: '逾期待接收', code: 'OMStats', unit: '个', picture: runTask, route: 'OmTasks' },
  {
    title: '考核追踪',
    desc: '当前落后进度场站',
    code: 'GenerationAssessment',
    unit: '座',
    picture: createPower,
    route: 'powerGenerationEveluation',
  },
  {
    title: '运行分析',
    desc: '需关注场站',
    code: 'StationEfficiencyDashboard',
    unit: '座',
    picture: runAnalysis,
    route: 'StationEfficiencyDashboard',
  },
]
