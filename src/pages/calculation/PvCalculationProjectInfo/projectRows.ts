import type { PvCalculationInput } from '@/services/endpoints/calculation.records'
import type { DistrictOption } from '@/services/endpoints/stations.records'
import { emptyConvert } from '@/utils/convert'
import { DISCOUNT, nameIn, priceModes, roofTypes } from '../choices'

export interface InfoRow {
  label: string
  value: string
}

const row = (label: string, value: unknown, unit = ''): InfoRow => ({ label, value: `${emptyConvert(value)}${unit}` })

/** The province and the city of a city's code. */
function regionOf(adcode: unknown, provinces: readonly DistrictOption[]) {
  for (const { label, children = [] } of provinces) {
    const city = children.find(({ value }) => value === String(adcode))
    if (city) return label + city.label
  }
}

export const projectRows = (project: PvCalculationInput, provinces: readonly DistrictOption[]) => [
  row('项目名称：', project.projectName),
  row('屋顶面积：', project.roofArea, '㎡'),
  row('屋面类型：', nameIn(roofTypes, project.roofType)),
  row('单瓦造价：', project.pricePerWatt, '元/w'),
  row('贷款比例：', project.loanRatio, '%'),
  row('地区：', regionOf(project.adcode, provinces)),
  Number(project.yearUseE) ? row('全年用电量：', project.yearUseE, '万kWh') : row('全年用电量：', undefined),
]

export function priceRows({ priceMode, sellingPrice, priceDiscount, fixedPrice }: PvCalculationInput) {
  const mode = row('电价模式：', nameIn(priceModes, priceMode))
  if (Number(priceMode) === DISCOUNT)
    return [mode, row('工商业日间加权电价：', sellingPrice, '元/度'), row('电价折扣：', priceDiscount, '%')]
  return [mode, row(mode.value, fixedPrice, '元/度')]
}

export const costRows = (project: PvCalculationInput) => [
  row('补贴金额：', project.subsidy, '元'),
  row('年运维成本：', project.yearOpCost, '元'),
  row('屋顶租金：', project.yearRoofRent, '元'),
  row('其他费用：', project.otherCost, '元'),
]
