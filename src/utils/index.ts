import { AppTracker as trackers } from '@/services/tracking/AppTracker'
import * as convert from './convert'
import * as file from './file'
import * as number from './number'
import * as statusParam from './statusParam'

export { ModalHelper } from '@/components/dialog/ModalHelper'
export { getDeviceInfo } from '@/services/deviceInfo'
export { useRequest } from '@/services/useRequest'
export { ChartData, chartDataUtils, getChartDataConvert } from './chartData'
export * from './codes/health'
export { compareVersions } from './compareVersions'
export * from './constants'
export * from './convert'
export {
  getCurrentMonthDate,
  getLastMonthDate,
  getMoment,
  getMonthOptions,
  getThirtyDays,
  isCurrentMonthFirstDayFn,
} from './dates'
export { debounce } from './debounce'
export { omit } from './omit'
export { flat2TreeWrapper } from './tree'
export { windDirection } from './windDirection'
export { convert, convert as unitConvert, file, number, statusParam }

export const AppTracker = trackers['3.0']

export const hasKey = (entry: object, key: PropertyKey) => Object.hasOwn(entry, key)
