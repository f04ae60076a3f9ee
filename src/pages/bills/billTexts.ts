import type { BillRecord } from '@/services/endpoints/electricityBills.records'
import { MISSING } from '@/utils/number'

/** Amounts stand as the platform sends them. */
export const yuan = (amount?: number | string | null) => `${amount ?? MISSING}元`

/** Only a late fee that is not waived is told. */
export const totalText = ({ totalPayAmount, lateFeeFullReliefFlag, lateFeeAmount }: BillRecord) =>
  yuan(totalPayAmount) + (lateFeeFullReliefFlag === false ? `（滞纳金${yuan(lateFeeAmount)}）` : '')
