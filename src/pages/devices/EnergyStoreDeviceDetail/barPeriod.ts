import dayjs, { type Dayjs } from 'dayjs'
import type { DateType } from '@/components/form/DateSlider'

/** What the platform calls each kind of bar, how far back the bars go and how their dates are written. */
const periods = {
  date: { timeType: 'day', back: 7, sent: 'YYYY/MM/DD', shown: 'MM-DD' },
  month: { timeType: 'month', back: 7, sent: 'YYYY/MM', shown: 'MM月' },
  year: { timeType: 'year', back: 4, sent: 'YYYY', shown: 'YYYY年' },
} as const

/** The days, months or years up to the present one. */
export function barPeriod(kind: DateType, now: Dayjs) {
  const { timeType, back, sent } = periods[kind]
  return { startTime: now.subtract(back, timeType).format(sent), endTime: now.format(sent), timeType }
}

export const barLabel = (kind: DateType, dateTime: string) => dayjs(dateTime).format(periods[kind].shown)
