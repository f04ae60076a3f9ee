import { MISSING, s2n } from '../number'

const DAY = 24 * 60

type Duration = number | null | undefined

interface DaysHoursMinutes {
  days?: number
  hours?: number
  minutes?: number
}

/** Of a negative duration there are no parts. */
export function convertMinutesToDHM(duration: Duration): DaysHoursMinutes {
  const minutes = duration ?? 0
  if (minutes < 0) return {}
  return {
    days: Math.floor(minutes / DAY) || 0,
    hours: Math.floor((minutes % DAY) / 60) || 0,
    minutes: minutes % 60 || 0,
  }
}

/** Without the parts that say nothing: 90 minutes read 1小时30分钟. */
export function timeFormat(duration: Duration): string {
  const { days, hours, minutes } = convertMinutesToDHM(duration)
  return [days && `${days}天`, (days || hours) && `${hours}小时`, minutes && `${minutes}分钟`].filter(Boolean).join('')
}

/** With all parts: 90 minutes read 0天1时30分. */
export function timeFormatNew(duration: Duration): string {
  const { days = 0, hours = 0, minutes = 0 } = convertMinutesToDHM(duration)
  return `${days}天${hours}时${minutes}分`
}

/** From milliseconds, without the parts that are 0: 25 hours read 1天1小时. Of less than a minute nothing is left. */
export function briefDuration(duration: number | string | null | undefined): string {
  const { days, hours, minutes } = convertMinutesToDHM(Math.floor(Number(duration ?? 0) / 60_000))
  return [days && `${days}天`, hours && `${hours}小时`, minutes && `${minutes}分钟`].filter(Boolean).join('')
}

/** From seconds; a minute that has begun counts: 61 seconds read 0天0时2分. */
export function lastedFor(duration: unknown): string {
  const seconds = s2n(duration)
  return seconds === undefined ? MISSING : timeFormatNew(Math.ceil(seconds / 60))
}

export function convertSeconds(duration: Duration): string {
  const seconds = s2n(duration) ?? 0
  const minutes = Math.floor(seconds / 60)
  return `${Math.floor(minutes / DAY)}天${Math.floor((minutes % DAY) / 60)}小时${minutes % 60}分${seconds % 60}秒`
}
