import type { DateLevel } from '@/components/chart/labels'
import type { RequestType } from '@/components/revenue/metrics'
import type { SystemType } from './systems'

type Titles = Record<DateLevel, string>

export const cardTitleProfitEnum: Titles = { day: '近7日收益趋势', month: '月收益', year: '年收益' }
export const cardTitleEEnum: Titles = { day: '近7日发电量趋势', month: '月发电量', year: '年发电量' }

interface Curve {
  titles: Titles
  requestType: RequestType
  /** The page that tells more of the same. */
  analysis?: { text: string; type: RequestType }
}

const profitAnalysis = (type: RequestType) => ({ text: '收益分析', type })
const energyAnalysis = (type: RequestType) => ({ text: '电量分析', type })

const curves: { [Type in SystemType]?: readonly Curve[] } = {
  OverView: [{ titles: cardTitleProfitEnum, requestType: 'overviewProfit' }],
  DistributedPV: [
    { titles: cardTitleProfitEnum, requestType: 'pvProfit', analysis: profitAnalysis('pvProfitDetail') },
    { titles: cardTitleEEnum, requestType: 'pvE', analysis: energyAnalysis('pvEDetail') },
  ],
  Ess_Station: [
    { titles: cardTitleProfitEnum, requestType: 'storageProfit', analysis: profitAnalysis('storageProfitDetail') },
    { titles: cardTitleEEnum, requestType: 'storageE', analysis: energyAnalysis('storageEDetail') },
  ],
}

/** None of a charging station. */
export const curvesOf = (type: SystemType) => curves[type] ?? []
