import { AppTracker as trackers } from '@/services/tracking/AppTracker'
import { converters } from '@/utils/converters'
import { units } from '@/workspace/units'

export * from '@/utils'

// What this workspace does in its own way.
export const UNIT = units['2.0']
export const AppTracker = trackers['2.0']
export const convert = converters['2.0']
export const unitConvert = convert
export const {
  carbonEmissionConvert,
  getMaxAndCmp,
  getYAxisValueArr,
  getYAxisValueObj,
  powerConvert,
  powerConvertKV,
  unitConvertGenerate,
} = convert
export const IS_OMS_AS_HOME = 'isOmsAsHome'
