import type { MeterEnergyRow } from '@/services/endpoints/statements.records'
import { entriesOf } from '@/utils/entriesOf'
import { s2n } from '@/utils/number'

/** In a statement's tables a figure that is missing, and one of 0, is a stroke. */
export const NONE = '/'

/** A text stands as it comes, as a number does without `decimals`. */
export function cellText(value: number | string | null | undefined, decimals?: number): string {
  if (!value) return NONE
  return typeof value === 'number' && decimals !== undefined ? value.toFixed(decimals) : String(value)
}

/** 元 of all rows together: here 0 is a figure. */
export function sumText(amount: number | null | undefined): string {
  const sum = s2n(amount)
  return sum === undefined ? NONE : `${sum ? '¥ ' : ''}${sum.toFixed(2)}`
}

/** kWh that a meter counted. */
export const meterText = ({ electricity }: NonNullable<MeterEnergyRow['meterDetailList']>[number]) =>
  electricity === undefined ? NONE : (s2n(electricity)?.toFixed(2) ?? '')

const periods = ['critical', 'peak', 'flat', 'valley', 'deep', 'total'] as const
export type Period = (typeof periods)[number]

/** The rows of a table in its order, whatever the platform's is; a period that it leaves out is an empty row. */
export const inOrder = <Row extends { periodType?: string }>(rows: readonly Row[] | null | undefined) =>
  periods.map((periodType) => {
    const row: Partial<Row> = entriesOf(rows).find((one) => one.periodType === periodType) ?? {}
    return { ...row, periodType }
  })
