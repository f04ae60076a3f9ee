import dayjs from 'dayjs'
import { convertMinutesToDHM } from '@/utils/convert/durations'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'

type Milliseconds = number | string | null | undefined

/** The hour of today, or the day. */
export function getMessageTime(occurTime: Milliseconds): string {
  const time = Number(occurTime)
  if (!time) return '--:--'
  return getMoment(time, dayjs(time).isSame(dayjs(), 'day') ? 'HH:mm' : 'MM-DD')
}

/** How long something has lasted, in its own words: whole hours, too, end with a minute. */
export function elapsedSince(occurTime: Milliseconds): string {
  if (!occurTime) return MISSING
  const minutes = dayjs().diff(Number(occurTime), 'minute')
  const parts = convertMinutesToDHM(minutes)
  return [parts.days && `${parts.days}天`, parts.hours && `${parts.hours}小时`, `${parts.minutes || 1}分钟`]
    .filter(Boolean)
    .join('')
}
