import dayjs, { type ConfigType } from 'dayjs'

export type StepMode = 'date' | 'month' | 'year'

/** The date a day, month or year away, or the limit that lies nearer; undefined when the limit is reached. */
export function stepDate(value: ConfigType, steps: 1 | -1, mode: StepMode, limit?: Date): Date | undefined {
  const date = dayjs(value)
  if (limit && date.isSame(limit, 'day')) return undefined
  const next = date.add(steps, mode === 'date' ? 'day' : mode).toDate()
  const passes = limit && (steps > 0 ? next > limit : next < limit)
  return passes ? limit : next
}
