import type { ColorPair } from '@/components/chart/colors'

/** Which figures a chart shows. */
export type RequestType =
  | 'overviewProfit'
  | 'pvProfit'
  | 'pvE'
  | 'storageProfit'
  | 'storageE'
  | 'pvProfitDetail'
  | 'pvEDetail'
  | 'storageProfitDetail'
  | 'storageEDetail'

const pvProfit = ['gridProfit', 'selfProfit', 'weightedEPrice']
const pvE = ['selfUseE', 'gridE', 'selfUseRate']
const storageProfit = ['enCostCeTotal', 'enCostDischargeTotal', 'arbitrageProfitSS']
const storageE = ['enCeTotal', 'enDischargeTotal']

/** The platform's names of the figures. */
export const requestTagsEnum: Readonly<Record<RequestType, readonly string[]>> = {
  overviewProfit: ['profitTotalPV', 'profitTotalSS'],
  pvProfit,
  pvE,
  storageProfit,
  storageE,
  pvProfitDetail: pvProfit,
  pvEDetail: pvE,
  storageProfitDetail: storageProfit,
  storageEDetail: storageE,
}

interface Metric {
  name: string
  unit: string
  type: 'bar' | 'line'
  /** Bars stand on each other. */
  stack?: boolean
  itemColors: ColorPair
}

const red: ColorPair = ['rgba(200, 71, 115, 1)', 'rgba(175, 110, 200, 0.50)']
const violet: ColorPair = ['rgba(183, 128, 220, 0.81)', 'rgba(77, 81, 213, 1)']

/** Of bars that stand side by side. */
export const barColors = { first: red, second: violet }

const bar = (name: string, unit: string, itemColors: ColorPair, stack = false): Metric => ({
  type: 'bar',
  stack,
  name,
  itemColors,
  unit,
})
const line = (name: string, unit: string): Metric => ({ type: 'line', name, itemColors: ['#4F51D4', '#C74774'], unit })

export const metrics: Readonly<Record<string, Metric | undefined>> = {
  profitTotalPV: bar('光伏', '元', red, true),
  profitTotalSS: bar('储能', '元', violet, true),
  gridProfit: bar('上网收益', '元', red, true),
  selfProfit: bar('消纳收益', '元', violet, true),
  weightedEPrice: line('度电收益', '元/kWh'),
  selfUseE: bar('消纳电量', 'kWh', red),
  gridE: bar('上网电量', 'kWh', violet),
  selfUseRate: line('消纳率', '%'),
  enCostCeTotal: bar('充电成本', '元', red),
  enCostDischargeTotal: bar('放电收益', '元', violet),
  arbitrageProfitSS: line('峰谷套利', '元'),
  enCeTotal: bar('充电电量', 'kWh', red),
  enDischargeTotal: bar('放电电量', 'kWh', violet),
}
