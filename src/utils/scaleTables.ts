import { DECIMAL_PLACE, UNIT } from './constants'

export interface ScaleStep {
  /** The figure is divided by it. */
  value: number
  /** What the figure is counted in afterwards. */
  unit: string
  /** Take the step however small the figure is. */
  force?: boolean
  /** The size from which the step is taken, `value` unless given. */
  condition?: number
}

export interface UnitScaleTable {
  /** Decimals of the text; without any the figure stays an unrounded number. */
  retain?: number
  converts: readonly ScaleStep[]
}

export const power: UnitScaleTable = {
  retain: DECIMAL_PLACE.POWER,
  converts: [
    { value: 1000, unit: UNIT.KW },
    { value: 1000, unit: UNIT.MW },
    { value: 1000, unit: UNIT.GW },
  ],
}

export const powerNoForce = power

export const activePower: UnitScaleTable = {
  retain: DECIMAL_PLACE.POWER,
  converts: [
    { value: 1000, unit: UNIT.KW },
    { value: 1000, unit: UNIT.MW },
  ],
}

export const reactivePower: UnitScaleTable = {
  retain: DECIMAL_PLACE.POWER,
  converts: [
    { value: 1000, unit: UNIT.KVAR },
    { value: 1000, unit: UNIT.MVAR },
  ],
}

export const ratedPower: UnitScaleTable = { retain: 0, converts: [{ value: 1000, unit: UNIT.KW }] }

export const generate: UnitScaleTable = {
  retain: DECIMAL_PLACE.GENERATE,
  converts: [
    { value: 10000, unit: '万kWh' },
    { value: 10000, unit: '亿kWh' },
  ],
}

export const capacity: UnitScaleTable = {
  retain: DECIMAL_PLACE.CAPACITY,
  converts: [
    { value: 1000, unit: UNIT.MWH },
    { value: 1000, unit: UNIT.GWH },
  ],
}

/** From V. */
export const voltage: UnitScaleTable = {
  retain: DECIMAL_PLACE.VOLTAGE,
  converts: [{ value: 0.001, unit: UNIT.MV }],
}

export const income: UnitScaleTable = {
  retain: DECIMAL_PLACE.INCOME,
  converts: [
    { value: 10000, unit: UNIT.WYUAN },
    { value: 10000, unit: UNIT.YYUAN },
  ],
}

export const singleIncome: UnitScaleTable = { ...income, retain: 1 }

export const amount: UnitScaleTable = {
  retain: 0,
  converts: [
    { value: 10000, unit: UNIT.AMOUNTW },
    { value: 10000, unit: UNIT.AMOUNTY },
  ],
}

/** From tonnes. */
export const CO2: UnitScaleTable = {
  retain: DECIMAL_PLACE.ENV_CONTRIBUTE,
  converts: [
    { value: 1000, unit: UNIT.KT },
    { value: 1000, unit: '百万吨' },
  ],
}

/** No larger unit: 1500 % are 1500 %. */
export const percentage: UnitScaleTable = { retain: 2, converts: [] }

export const tree: UnitScaleTable = {
  retain: DECIMAL_PLACE.ENV_CONTRIBUTE,
  converts: [{ value: 1000, unit: UNIT.KKE }],
}
