import { configAssets } from '@/config/brand'
import type { PerWorkspace } from '@/workspace/types'

export enum TASK_TYPE_ENUM {
  TROUBLE_SHOOTING = 10,
  FIX_ROOF = 20,
  REGULAR_CHECK = 30,
  SECURITY_CHECK = 40,
  DEVICE_CLEAN = 50,
  TECHNOLOGICAL_OPTIMIZATION = 60,
  OTHER = 70,
  OPERATION_DAILY = 80,
}

const option = (value: TASK_TYPE_ENUM, text: string, key: string) => ({ value, text, label: text, key })

const optionsWith = (cleaning: string) => [
  option(TASK_TYPE_ENUM.TROUBLE_SHOOTING, '故障检修', 'troubleshooting'),
  option(TASK_TYPE_ENUM.FIX_ROOF, '屋顶补漏', 'fix_roof'),
  option(TASK_TYPE_ENUM.REGULAR_CHECK, '定期巡检', 'regular_check'),
  option(TASK_TYPE_ENUM.SECURITY_CHECK, '安全检查', 'security_check'),
  option(TASK_TYPE_ENUM.DEVICE_CLEAN, cleaning, 'device_clean'),
  option(TASK_TYPE_ENUM.TECHNOLOGICAL_OPTIMIZATION, '技改优化', 'technological_optimization'),
  ...(configAssets.isTamsu ? [option(TASK_TYPE_ENUM.OPERATION_DAILY, '光伏运维日报', 'operation_daily')] : []),
  option(TASK_TYPE_ENUM.OTHER, '其他', 'other'),
]

/** The types of task by workspace; components take those of theirs from `useTaskOptions()`. */
export const taskOptions = {
  '3.0': optionsWith('场站清洗'),
  '2.0': optionsWith('电站清洗'),
} satisfies PerWorkspace<unknown>

export const TASK_OPTIONS = taskOptions['3.0']
export const TASK_TYPE = TASK_OPTIONS

export const IMPORTANT_LEVEL = [
  { label: '一般', value: 10, color: 'rgba(150, 151, 153, 1)', backgroundColor: 'rgba(150, 151, 153, 0.10)' },
  { label: '次要', value: 20, color: 'rgba(250, 171, 12, 1)', backgroundColor: 'rgba(250, 171, 12, 0.1)' },
  { label: '重要', value: 30, color: 'rgba(238, 10, 36, 1)', backgroundColor: 'rgba(238, 10, 36, 0.1)' },
  { label: '紧急', value: 40, color: 'rgba(238, 10, 36, 1)', backgroundColor: 'rgba(238, 10, 36, 0.1)' },
]

export const TODO_MESSAGE_TABS = [
  { key: 'todo', label: '待办' },
  { key: 'completed', label: '已办' },
]
