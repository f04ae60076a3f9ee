import type { DailyCurveType } from '@/services/endpoints/dailyCurves.records'
import { useWorkspace } from '@/workspace/useWorkspace'

export const useKindNames = (): Record<DailyCurveType, string> => ({
  profit: '收益',
  elec: '发电',
  selfUse: useWorkspace().words.selfUseRate,
})
