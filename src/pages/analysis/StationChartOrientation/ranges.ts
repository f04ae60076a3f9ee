import dayjs from 'dayjs'

/** By their number of months. */
export const ranges = [
  { label: '近一个月', value: '1' },
  { label: '近三个月', value: '3' },
  { label: '近六个月', value: '6' },
  { label: '近一年', value: '12' },
]

/** The days of so many months up to yesterday. */
export function daysOf(months: string) {
  const today = dayjs()
  return {
    beginDateTime: today.subtract(Number(months), 'month').format('YYYY-MM-DD'),
    endDateTime: today.subtract(1, 'day').format('YYYY-MM-DD'),
  }
}
