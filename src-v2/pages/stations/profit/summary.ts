import type { ImageSourcePropType } from 'react-native'
import generation from '@/assets/img/station-profit/generation.png'
import profit from '@/assets/img/station-profit/profit.png'
import selfUseRate from '@/assets/img/station-profit/self-use-rate.png'
import type { PeriodKey } from '@/pages/stations/StationDetail/profit/periods'
import type { PeriodProfitInfo } from '@/services/endpoints/profit.records'
import { cnyConvert, type Figure, generateConvert, percentConvert, valueFixedConvert } from '@/utils/convert'

export interface SummaryFigure {
  label: string
  figure: (info: PeriodProfitInfo) => Figure
  icon: ImageSourcePropType
  help?: string
}

const energy = (label: string): SummaryFigure => ({
  label,
  icon: generation,
  figure: ({ electricity }) => generateConvert(electricity),
})

const income: SummaryFigure = {
  label: '发电收益',
  icon: profit,
  figure: (info) => cnyConvert(info.profit),
}

const rate: SummaryFigure = {
  label: '自发自用率',
  icon: selfUseRate,
  figure: (info) => [percentConvert(info.selfUseRate), '%'],
  help: '自发自用率可以真实反映电站发电的本地消纳情况，自发自用率=自用电量/发电量',
}

/** What is told of a station in each period. */
export const summaryFigures: Record<PeriodKey, readonly SummaryFigure[]> = {
  d: [
    energy('今日发电量'),
    {
      label: '预估收益',
      icon: profit,
      figure: ({ predictedProfit }) => cnyConvert(predictedProfit),
      help: '今日预计收益通过加权电价进行计算，今晚12点会通过真实电价重新计算并统计到历史数据中',
    },
    rate,
  ],
  m: [energy('当月发电量'), income, rate],
  t: [
    {
      label: '度电收益',
      icon: profit,
      figure: ({ profitPerKwh }) => [String(valueFixedConvert(profitPerKwh)), '元/kWh'],
      help: '度电收益可以真实反映电站的发电经济效益，度电收益=发电收益/发电量',
    },
    income,
    energy('总发电量'),
    rate,
    { label: '自用电量', icon: selfUseRate, figure: ({ selfUseElec }) => generateConvert(selfUseElec) },
    { label: '上网电量', icon: generation, figure: ({ upGridElec }) => generateConvert(upGridElec) },
  ],
}
