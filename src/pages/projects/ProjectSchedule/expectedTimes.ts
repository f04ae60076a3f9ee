import type { PeriodTime } from '@/services/endpoints/schedule.records'

/** Sets when a period is to end. Once that is later than the end of the next one, all that follow are asked for anew. */
export function withExpectedTime(times: readonly PeriodTime[], index: number, expectTime: string): PeriodTime[] {
  const next = times[index + 1]?.expectTime
  const isLate = next ? expectTime > next : false
  return times.map((time, place) => {
    if (place === index) return { ...time, expectTime }
    return place > index && isLate ? { ...time, expectTime: '' } : time
  })
}
