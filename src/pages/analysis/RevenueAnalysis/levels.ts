import type { DateLevel } from '@/components/chart/labels'
import type { DateType } from '@/components/form/DateSlider'

/** How the pickers call a level of dates, and how its dates are written. */
export const levels: Record<DateLevel, { type: DateType; format: string }> = {
  day: { type: 'date', format: 'YYYY/MM/DD' },
  month: { type: 'month', format: 'YYYY/MM' },
  year: { type: 'year', format: 'YYYY' },
}

export const levelOf = (type: DateType): DateLevel => (type === 'date' ? 'day' : type)
