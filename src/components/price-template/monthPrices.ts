import dayjs from 'dayjs'
import type { MonthPriceTemplate, PriceTimeRange, TouPeriodSpan } from '@/services/endpoints/bills.records'
import { type TouPeriod, touPeriods } from '@/utils/codes/touPeriod'
import { entriesOf } from '@/utils/entriesOf'

export const MONTH = 'YYYY/MM'

export const thisMonth = () => dayjs().format(MONTH)

/** "2024/3" and "2024/03/01" are the same month as "2024/03". */
const monthOf = (text: string) => {
  const [year = '', month = ''] = String(text).split('/')
  return `${year}/${month.padStart(2, '0')}`
}

/** The first and the last month to look at: those with prices, and always the present one. */
export function monthRange({ startDate, endDate }: PriceTimeRange, now = thisMonth()) {
  if (!startDate || !endDate) return undefined
  const [first = now, , last = now] = [monthOf(startDate), now, monthOf(endDate)].sort()
  return { first, last }
}

/** The month before or after another, if it lies in the range. */
export function neighbour(month: string, by: 1 | -1, range = { first: month, last: month }): string | undefined {
  const next = dayjs(`${month}/01`).add(by, 'month').format(MONTH)
  return next >= range.first && next <= range.last ? next : undefined
}

export interface PriceGroupRow {
  type: TouPeriod
  price?: number | string | null
  periodList: TouPeriodSpan[]
}

/** The price of each period that some hours of the day belong to, the dearest period first. */
export function handlePriceInfos({ priceList, pricePeriodList }: MonthPriceTemplate): PriceGroupRow[] {
  return (Object.keys(touPeriods) as TouPeriod[]).flatMap((type) => {
    const found = entriesOf(priceList).find((price) => price.type === type)
    const periodList = entriesOf(pricePeriodList).filter((span) => span.type === type)
    return found && periodList.length > 0 ? { type, price: found.price, periodList } : []
  })
}
