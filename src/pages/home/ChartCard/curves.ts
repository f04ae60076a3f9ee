import energyPicture from '@/assets/img/home/energy.png'
import moneyPicture from '@/assets/img/home/money.png'
import { TavioKestleVersion } from '@/store/productApps'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { UNIT } from '@/utils/constants'
import { unitConvertGenerate, unitConvertIncome } from '@/utils/convert'
import type { UnitValue } from '@/utils/convert/ladder'
import { generate, income, type UnitScaleTable } from '@/utils/scaleTables'

const { DistributedPV, EssStation, ChargingStation } = SYSTEM_TYPE_ENUM

export enum YEAR_MONTH_DAY_ENUM {
  day = 'day',
  month = 'month',
  year = 'year',
}

export const TABS_OPTIONS = [
  { label: '日', value: YEAR_MONTH_DAY_ENUM.day },
  { label: '月', value: YEAR_MONTH_DAY_ENUM.month },
  { label: '年', value: YEAR_MONTH_DAY_ENUM.year },
] as const

/** How the columns of a period are labelled. */
export const FORMAT_MAP = {
  [YEAR_MONTH_DAY_ENUM.day]: 'M.DD',
  [YEAR_MONTH_DAY_ENUM.month]: 'M月',
  [YEAR_MONTH_DAY_ENUM.year]: 'YYYY年',
} as const

/** One of the curves in the chart. */
export interface CurveSeriesSpec {
  name: string
  /** The platform's name of the figures. */
  tag: string
  type: 'bar' | 'line'
  /** Bars of the same stack stand on each other. */
  stack?: string
  /** Both ends of a gradient. */
  color: readonly [string, string]
  /** What the platform counts the figures in, and the larger units above it. */
  convertUnit: string
  convertOptions: UnitScaleTable
  /** Each point tells its own unit in place of that of the axis. */
  useSelfUnit?: boolean
}

type PerSystemType<T> = Readonly<Record<SYSTEM_TYPE_ENUM, readonly T[]>>

const energy = { convertUnit: UNIT.KWH, convertOptions: generate }
const money = { convertUnit: UNIT.YUAN, convertOptions: income }
// With 0 decimals to retain the figures would keep all of theirs.
const wholePercent = { convertUnit: UNIT.PERCENT, convertOptions: { retain: 0.1, converts: [] } }

const lineColor = ['#C74774', '#4F51D4'] as const

const generation: CurveSeriesSpec = {
  name: '发电量',
  tag: 'eTotalHold',
  type: 'bar',
  color: ['#C84773', '#4D51D52E'],
  ...energy,
}
const charge: CurveSeriesSpec = {
  name: '充电量',
  tag: 'chargeETotalHold',
  type: 'bar',
  color: ['#23B8A9', '#23B8A933'],
  ...energy,
}
const discharge: CurveSeriesSpec = {
  name: '放电量',
  tag: 'dischargeETotalHold',
  type: 'bar',
  color: ['#3B65EECF', '#3B65EE4D'],
  ...energy,
}
const storageProfit: CurveSeriesSpec = {
  name: '收益',
  tag: 'profitTotalSSTenant',
  type: 'line',
  color: lineColor,
  ...money,
}

export const ASEETSMANAGE_SYSTEM_SERIES_MAP: PerSystemType<CurveSeriesSpec> = {
  [DistributedPV]: [
    { ...generation, useSelfUnit: true },
    {
      name: '收益',
      tag: 'profitTotalPVTenant',
      type: 'bar',
      color: ['#4D51D5', '#B780DCCF'],
      ...money,
      useSelfUnit: true,
    },
    { name: '光伏消纳率', tag: 'selfUseRate', type: 'line', color: lineColor, ...wholePercent },
  ],
  [EssStation]: [charge, discharge, storageProfit],
  [ChargingStation]: [],
}

export const POWERMONITOR_SYSTEM_SERIES_MAP: PerSystemType<CurveSeriesSpec> = {
  [DistributedPV]: [generation, { name: '收益', tag: 'profitTotalPVTenant', type: 'line', color: lineColor, ...money }],
  [EssStation]: [{ ...charge, stack: '用电量' }, { ...discharge, stack: '用电量' }, storageProfit],
  [ChargingStation]: [],
}

export const seriesMapOf = (version?: TavioKestleVersion) =>
  version === TavioKestleVersion.assetsmanage ? ASEETSMANAGE_SYSTEM_SERIES_MAP : POWERMONITOR_SYSTEM_SERIES_MAP

/** A figure below the chart, told for the chosen column. */
export interface DropListOption {
  label: string
  tag: string
  convert: (value: number) => UnitValue
  icon: number
}

const asMoney = { convert: unitConvertIncome, icon: moneyPicture }
const asEnergy = { convert: unitConvertGenerate, icon: energyPicture }

export const DROP_LIST_OPTIONS: PerSystemType<DropListOption> = {
  [DistributedPV]: [
    { label: '消纳收益', tag: 'profitConsumptionPVHold', ...asMoney },
    { label: '上网收益', tag: 'profitGridPVHold', ...asMoney },
    { label: '消纳电量', tag: 'selfUseEHold', ...asEnergy },
    { label: '上网电量', tag: 'gridEHold', ...asEnergy },
  ],
  [EssStation]: [
    { label: '放电收益', tag: 'profitDischargeSSHold', ...asMoney },
    { label: '充电成本', tag: 'costChargeSSHold', ...asMoney },
    { label: '放电电量', tag: 'dischargeETotalHold', ...asEnergy },
    { label: '充电电量', tag: 'chargeETotalHold', ...asEnergy },
  ],
  [ChargingStation]: [],
}
