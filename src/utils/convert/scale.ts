import { UNIT } from '../constants'
import { MISSING } from '../number'
import * as tables from '../scaleTables'
import type { UnitValue } from './ladder'

/** Counts a figure in the largest unit of a table that it reaches. An absent figure is missing, a null one counts 0. */
export function unitConvert(value: unknown, unit: string, table: tables.UnitScaleTable): UnitValue {
  let figure = Number(value)
  let reached = unit
  if (Number.isNaN(figure) || (value === null && !table.retain)) return { value: MISSING, unit }
  for (const step of table.converts) {
    if (Math.abs(figure) < (step.condition ?? step.value) && !step.force) break
    figure /= step.value
    reached = step.unit
  }
  // Divisions leave noise behind the 15th digit: 1.0007000000000001.
  return { value: table.retain ? figure.toFixed(table.retain) : Number(figure.toPrecision(15)), unit: reached }
}

const scaled = (unit: string, table: tables.UnitScaleTable) => (value: unknown) => unitConvert(value, unit, table)

export const unitConvertPower = scaled(UNIT.W, tables.power)
export const unitConvertActivePower = scaled(UNIT.W, tables.activePower)
export const unitConvertReactivePower = scaled(UNIT.VAR, tables.reactivePower)
export const unitConvertCapacity = scaled(UNIT.KWH, tables.capacity)
export const unitConvertIncome = scaled(UNIT.YUAN, tables.income)
export const unitConvertSingleIncome = scaled(UNIT.YUAN, tables.singleIncome)
export const unitConvertAmount = scaled(UNIT.AMOUNT, tables.amount)
export const unitConvertCO2 = scaled(UNIT.T, tables.CO2)
export const unitConvertPercentage = scaled(UNIT.PERCENT, tables.percentage)
/** From V. */
export const unitConvertVoltage = scaled(UNIT.MV, tables.voltage)
