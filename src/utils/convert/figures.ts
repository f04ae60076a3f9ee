import { s2n, withDecimals } from '../number'
import { asUnitValue, type Figure, ladder, roundHalfUp } from './ladder'

/** Rounds to the wanted decimals but always shows two. */
const halfUp = (value: number, decimals: number) => roundHalfUp(value, decimals).toFixed(2)

const currency = ladder({ unit: '元', steps: [[1e5, 1e4, '万元']], write: halfUp })
const wholeTrees = ladder({ unit: '棵' })
const manyTrees = ladder({ unit: '棵', steps: [[1e5, 1e4, '万棵']] })

// Money, from 元.
export const cnyConvert = ladder({ unit: '元', steps: [[1e4, 1e4, '万元']], bySize: true })
export const cnyTenConvert = ladder({ unit: '元', steps: [[1e5, 1e4, '万元']] })
export const convertCurrency = ladder({ unit: '元', steps: [[1e4, 1e4, '万元']] })

/** For a caller that adds 元. */
export const convertMoney = ladder({
  unit: '',
  steps: [
    [1e8, 1e8, '亿'],
    [1e7, 1e7, '千万'],
    [1e6, 1e6, '百万'],
    [1e5, 1e4, '万'],
  ],
})

/** The unit is always 元: from 100 000 on the text itself says 万. */
export function currencyConvert(value: unknown, decimals = 2): Figure {
  const [text, unit] = currency(value, decimals)
  return [unit === '万元' ? `${text}万` : text, '元']
}

// Energy, from kWh.
/** For a caller that adds kWh. */
export const convertGenerate = ladder({ unit: '', steps: [[1e5, 1e4, '万']] })
export const generateConvert = ladder({ unit: 'kWh', steps: [[1e4, 1e4, '万kWh']], write: halfUp })
export const generateTenConvert = ladder({ unit: 'kWh', steps: [[1e5, 1e4, '万kWh']], write: halfUp })
export const essCapacityConvert = ladder({
  unit: 'kWh',
  steps: [
    [1e6, 1e6, 'GWh'],
    [1e3, 1e3, 'MWh'],
  ],
})

/** Apparent power, from kVA. */
export const convertComplexPower = ladder({ unit: 'kVA', steps: [[1e3, 1e3, 'MVA']] })
/** Mass, from kg. */
export const weightConvert = ladder({ unit: '千克', steps: [[1e3, 1e3, '吨']] })
/** Standard coal, from tonnes. */
export const coalSavingConvert = ladder({ unit: '吨', steps: [[1e5, 1e4, '万吨']] })

export function equivalentTreePlantingConvert(value: unknown, decimals = 0): Figure {
  return (s2n(value) ?? 0) >= 1e5 ? manyTrees(value) : wholeTrees(value, decimals)
}

export function temperatureConvert(value: unknown, decimals = 1): [text: string] {
  return [withDecimals(value, decimals)]
}

export const cnyConvertKV = asUnitValue(cnyConvert)
export const cnyTenConvertKV = asUnitValue(cnyTenConvert)
export const currencyConvertKV = asUnitValue(currencyConvert)
export const generateConvertKV = asUnitValue(generateConvert)
export const generateTenConvertKV = asUnitValue(generateTenConvert)
export const weightConvertKV = asUnitValue(weightConvert)
