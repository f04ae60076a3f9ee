import type { PvCalculationInput } from '@/services/endpoints/calculation.records'
import { DISCOUNT, FIXED_PRICE } from '../choices'

export type FieldName = Exclude<keyof PvCalculationInput, 'id'>
export type ChoiceName = 'roofType' | 'priceMode' | 'adcode'
export type TextName = Exclude<FieldName, ChoiceName>

interface Field {
  label: string
  placeholder: string
  unit?: string
  /** Of a number: the most that it may have. */
  decimals?: 2 | 4
  /** A percentage, and what is said above 100. */
  excess?: string
  optional?: boolean
}

const amount = { placeholder: '请输入金额' }

export const fields: Readonly<Record<FieldName, Field>> = {
  projectName: { label: '项目名称', placeholder: '请输入项目名称' },
  roofArea: { label: '屋顶面积', placeholder: '请输入屋顶面积', unit: 'm²', decimals: 2 },
  roofType: { label: '屋顶类型', placeholder: '请选择屋顶类型' },
  pricePerWatt: { ...amount, label: '单瓦造价', unit: '元/瓦', decimals: 4 },
  loanRatio: {
    label: '贷款比例',
    placeholder: '请输入贷款比例',
    unit: '%',
    decimals: 2,
    excess: '贷款比例不得超过100%',
  },
  adcode: { label: '地区', placeholder: '请选择省/市' },
  yearUseE: { label: '全年用电量', placeholder: '请输入全年用电量', unit: '万kWh', decimals: 2 },
  priceMode: { label: '电价模式', placeholder: '请选择折扣电价/固定电价' },
  sellingPrice: { ...amount, label: '工商业日间加权电价', unit: '元/kWh', decimals: 4 },
  priceDiscount: {
    label: '电价折扣',
    placeholder: '请输入电价折扣',
    unit: '%',
    decimals: 2,
    excess: '电价折扣不得超过100%',
  },
  fixedPrice: { ...amount, label: '固定电价', unit: '元/kWh', decimals: 4 },
  subsidy: { ...amount, label: '补贴金额', unit: '元/kWh', decimals: 2, optional: true },
  yearOpCost: { ...amount, label: '年运维成本', unit: '元', decimals: 4, optional: true },
  yearRoofRent: { ...amount, label: '年屋顶租金', unit: '元', decimals: 2, optional: true },
  otherCost: { ...amount, label: '其他费用', unit: '元', decimals: 2, optional: true },
}

export const siteFields = [
  'projectName',
  'roofArea',
  'roofType',
  'pricePerWatt',
  'loanRatio',
  'adcode',
  'yearUseE',
] as const satisfies readonly FieldName[]

/** What is asked for in each price mode. */
export const priceFields: Readonly<Record<number, readonly TextName[] | undefined>> = {
  [FIXED_PRICE]: ['fixedPrice'],
  [DISCOUNT]: ['sellingPrice', 'priceDiscount'],
}

/** Further costs, folded at first. */
export const detailFields = [
  'subsidy',
  'yearOpCost',
  'yearRoofRent',
  'otherCost',
] as const satisfies readonly TextName[]
