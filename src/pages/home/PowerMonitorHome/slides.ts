import type { ImageSourcePropType } from 'react-native'
import co2Reduction from '@/assets/img/home/co2-reduction.png'
import essIncome from '@/assets/img/home/ess-income.png'
import essSoc from '@/assets/img/home/ess-soc.png'
import greenRate from '@/assets/img/home/green-rate.png'
import pvIncome from '@/assets/img/home/pv-income.png'
import pvRate from '@/assets/img/home/pv-rate.png'
import type { PowerMonitorInfo } from '@/services/endpoints/home.records'
import type { MetricValue } from '@/services/endpoints/metric'

/** A total with two figures below it: a share in percent, and money or a mass of CO₂. */
export interface PowerMonitorSlide {
  title?: string
  totalLabel: string
  /** kWh */
  totalValue?: MetricValue
  desc1Label: string
  /** % */
  desc1Value?: MetricValue
  desc1Icon: ImageSourcePropType
  desc2Label: string
  desc2Unit: '元' | 't'
  desc2Value?: MetricValue
  desc2Icon: ImageSourcePropType
  /** Whether the user may see the second figure. */
  desc2BtnPermission: boolean
}

export function slidesOf(info: PowerMonitorInfo | undefined, mayShowIncome: boolean): PowerMonitorSlide[] {
  const { tenantName: title, pvSystem, essSystem, ecSystem } = info ?? {}
  return [
    {
      title,
      totalLabel: '光伏总发电量',
      totalValue: pvSystem?.etotal,
      desc1Label: '消纳率',
      desc1Value: pvSystem?.selfUseRate,
      desc1Icon: pvRate,
      desc2Label: '光伏收益',
      desc2Unit: '元',
      desc2Value: pvSystem?.profitPV,
      desc2Icon: pvIncome,
      desc2BtnPermission: mayShowIncome,
    },
    {
      title,
      totalLabel: '储能总放电量',
      totalValue: essSystem?.enDischargeTotal,
      desc1Label: 'SOC',
      desc1Value: essSystem?.soc,
      desc1Icon: essSoc,
      desc2Label: '储能套利收益',
      desc2Unit: '元',
      desc2Value: essSystem?.arbitrageProfitSS,
      desc2Icon: essIncome,
      desc2BtnPermission: mayShowIncome,
    },
    {
      title,
      totalLabel: '负荷总用电量',
      totalValue: ecSystem?.epTotal,
      desc1Label: '绿电占比',
      desc1Value: ecSystem?.greenERate,
      desc1Icon: greenRate,
      desc2Label: '二氧化碳减排当量',
      desc2Unit: 't',
      desc2Value: ecSystem?.co2Reduction,
      desc2Icon: co2Reduction,
      desc2BtnPermission: true,
    },
  ]
}
