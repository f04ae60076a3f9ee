import type { AbnormalType } from '@/services/endpoints/assets.records'

interface TypeNames {
  key: AbnormalType
  label: string
  /** Before how long it has lasted. */
  word: string
}

/** In the order of the tiles. */
export const abnormalTypes: readonly TypeNames[] = [
  { key: 'safetyHazard', label: '安全隐患', word: '隐患' },
  { key: 'powerGenerationFault', label: '设备故障', word: '故障' },
  { key: 'communicationFailure', label: '通讯异常', word: '异常' },
  { key: 'powerGenerationLowEfficiency', label: '低效运行', word: '低效' },
]
