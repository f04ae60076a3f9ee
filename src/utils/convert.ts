import { figureRules } from '@/workspace/figures'
import { workspaceConverters } from './convert/workspace'

export { chartAxis } from './convert/axis'
export * from './convert/durations'
export * from './convert/figures'
export type { Figure, UnitValue } from './convert/ladder'
export * from './convert/scale'
export * from './convert/values'
// Not a hook: callers outside of rendering take it by its other name.
export { rateConvert as useRateConvert } from './convert/values'

/** Those that answer differently in "2.0"; a component used in both workspaces takes them from `useConvert()`. */
export const {
  carbonEmissionConvert,
  getMaxAndCmp,
  getYAxisValueArr,
  getYAxisValueObj,
  powerConvert,
  powerConvertKV,
  unitConvertGenerate,
} = workspaceConverters(figureRules['3.0'])

/** Differs from `powerConvert` only below 0, where it stays in W in both workspaces. */
export const { powerConvert: convertPower } = workspaceConverters(figureRules['2.0'])
