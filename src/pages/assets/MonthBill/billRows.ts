import type { MonthBillRow } from '@/components/bill/month-bill/MonthBillItem'
import type { MonthBillData } from '@/services/endpoints/bills.records'
import { entriesOf } from '@/utils/entriesOf'

/** The rows of the energy that was used on site, or of that fed into the grid: its periods as they were sent, then all. */
export function billRows({ eInfo, profitInfo }: MonthBillData, use: 'self' | 'grid'): MonthBillRow[] {
  const incomes = entriesOf(profitInfo?.[`${use}Periods`])
  return [
    ...entriesOf(eInfo?.[`${use}Periods`]).map(({ period, value }) => ({
      type: period,
      generate: value,
      income: incomes.find((income) => income.period === period)?.value,
    })),
    { type: 'total', generate: eInfo?.[`${use}E`], income: profitInfo?.[`${use}Profit`] },
  ]
}

/** "2026-05-01 ~ 2026-05-31"; an end that is not known stays empty. */
export const periodOf = ({ beginDate, endDate }: MonthBillData) =>
  beginDate || endDate ? `${beginDate ?? ''} ~ ${endDate ?? ''}` : ''
