import type { DateLevel } from '@/components/chart/labels'

/** What the summary of a station tells of: a day, a month, and a year ("3.0") or all time ("2.0"). */
export type PeriodKey = 'd' | 'm' | 't'

export const dateLevels: Record<PeriodKey, DateLevel> = { d: 'day', m: 'month', t: 'year' }
