import type { PvCalculationResult } from '@/services/endpoints/calculation.records'
import { cnyConvert, coalSavingConvert, generateConvert, toFixed } from '@/utils/convert'
import type { Figure } from '@/utils/convert/ladder'
import { isNumber, MISSING, s2n } from '@/utils/number'

/** A line of a card. */
export interface ResultFigure {
  name: string
  value: string
  unit: string
}

export const twoDecimals = (value: unknown) => (isNumber(value) ? toFixed.call(Number(value), 2) : MISSING)

function massConvert(kilograms: unknown) {
  const mass = s2n(kilograms)
  return coalSavingConvert(mass === undefined ? undefined : mass / 1000)
}

const row = (name: string, [value, unit]: Figure): ResultFigure => ({ name, value, unit })

export const incomeFigures = (result: PvCalculationResult) => [
  row('消纳比例', [twoDecimals(result.collectionRatio), '%']),
  row('年均发电量', generateConvert(result.yearAverageGenerateE)),
  row('总投资额', cnyConvert(result.totalInvestment)),
  row('年均税前发电收益', cnyConvert(result.yearAveragePreTaxProfit)),
  row('发电利润总额', cnyConvert(result.generateProfit)),
  row('用能企业年均节省电费支出', cnyConvert(result.energySaving)),
]

export const environmentFigures = (result: PvCalculationResult) => [
  row('节约标准煤', massConvert(result.standardCoal)),
  row('减排氮氧化合物', massConvert(result.nox)),
  row('减排二氧化碳', massConvert(result.carbonDioxide)),
  row('减排二氧化硫', massConvert(result.sulfurDioxide)),
]
