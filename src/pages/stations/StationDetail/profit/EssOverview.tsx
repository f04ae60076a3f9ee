import cycle from '@/assets/img/station-profit/cycle.png'
import energyPrice from '@/assets/img/station-profit/energy-price.png'
import type { EssSystemProfit } from '@/services/endpoints/profit.records'
import { unitConvertGenerate, unitConvertIncome, unitConvertSingleIncome, valueFixedConvert } from '@/utils/convert'
import { SystemOverview } from './SystemOverview'

/** A number has two decimals; what comes as a text has been counted and written by the platform. */
const writeCycles = (count?: number | string | null) => () => ({
  value: typeof count === 'string' ? count : String(valueFixedConvert(count)),
  unit: '次',
})

/** All that a storage has given back and earned. */
export const EssOverview = ({ data = {} }: { data?: EssSystemProfit }) => (
  <SystemOverview
    headlines={[
      {
        icon: cycle,
        label: '单次循环平均收益',
        help: '单次循环平均收益=累计峰谷套利收益/累计循环次数，满充满放为一次循环；',
        metric: data.profitPerCycle,
        convert: unitConvertSingleIncome,
        per: '/次',
      },
      {
        icon: energyPrice,
        label: '总度电收益',
        help: '总度电收益=累计总收益/累计总放电量',
        metric: data.totalWeightedEPrice,
        convert: unitConvertIncome,
        per: '/KWh',
      },
    ]}
    details={[
      { label: '累计峰谷套利收益：', metric: data.arbitrageProfit, convert: unitConvertIncome },
      { label: '累计总放电量：', metric: data.enDischargeTotal, convert: unitConvertGenerate },
      { label: '累计循环次数：', metric: data.enCycleCount, convert: writeCycles(data.enCycleCount?.value) },
      { label: '累计总收益：', metric: data.totalProfit, convert: unitConvertIncome },
    ]}
  />
)
