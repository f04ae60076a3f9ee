import { entriesOf } from '@/utils/entriesOf'
import { cabinetsIn, rowsOf } from '../topology/rows'
import type { Cycle } from './cycle'

/** What keeps a step from being sent, in words for the user. */
export function faultOf(cycle: Pick<Cycle, 'currStep' | 'finishFlag' | 'content' | 'draft'>): string | undefined {
  const { currStep, finishFlag, content = {} } = cycle
  if (currStep === 0 && !finishFlag) {
    const meters = entriesOf(content.electricMeters)
    if (entriesOf(content.inverters).length === 0) return '缺少逆变器！'
    if (meters.some(({ configureWriteFlag }) => !configureWriteFlag)) return '电能表配置未完成！'
    if (meters.some(({ dataCheckFlag }) => !dataCheckFlag)) return '电能表数据未校核！'
  }
  if (currStep === 1 && cabinetsIn(rowsOf(cycle)) !== content.generateElectricMeterCount) return '有并网表未分配!'
}
