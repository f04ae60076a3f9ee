import energyPrice from '@/assets/img/station-profit/energy-price.png'
import selfUseRate from '@/assets/img/station-profit/self-use-rate.png'
import type { PvSystemProfit } from '@/services/endpoints/profit.records'
import { unitConvertGenerate, unitConvertIncome, useRateConvert } from '@/utils/convert'
import { SystemOverview } from './SystemOverview'

/** All that a PV system has made and earned. */
export const PvOverview = ({ data = {} }: { data?: PvSystemProfit }) => (
  <SystemOverview
    headlines={[
      {
        icon: selfUseRate,
        label: '累计消纳率',
        help: '累计消纳率=累计消纳电量/累计总发电量\n消纳率可以真实反映电站发电的本地消纳情况',
        metric: data.totalSelfUseRate,
        convert: useRateConvert,
      },
      {
        icon: energyPrice,
        label: '总度电收益',
        help: '总度电收益=累计总收益/累计总发电量',
        metric: data.totalWeightedEPrice,
        convert: unitConvertIncome,
        per: '/kWh',
      },
    ]}
    details={[
      { label: '累计消纳电量：', metric: data.totalSelfUseE, convert: unitConvertGenerate },
      { label: '累计上网电量：', metric: data.totalGridE, convert: unitConvertGenerate },
      { label: '累计总发电量：', metric: data.totalE, convert: unitConvertGenerate },
      { label: '累计总收益：', metric: data.totalProfit, convert: unitConvertIncome },
    ]}
  />
)
