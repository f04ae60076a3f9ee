/**
 * The stations stand in China, and so does their clock: there is one time zone and no summer time. Moments are
 * milliseconds since 1970; days are counted from the same date by the Chinese calendar.
 */
export type Moment = number
export type Day = number

export const MINUTE = 60_000
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

const AHEAD_OF_UTC = 8 * HOUR

export class Clock {
  private readonly ahead: number

  /** With a start time the clock shows that time now and goes on from there. */
  constructor(start?: Date | string | number) {
    this.ahead = start === undefined ? 0 : new Date(start).getTime() - Date.now()
  }

  now(): Moment {
    return Date.now() + this.ahead
  }

  today(): Day {
    return dayOf(this.now())
  }
}

export const dayOf = (moment: Moment): Day => Math.floor((moment + AHEAD_OF_UTC) / DAY)
export const startOf = (day: Day): Moment => day * DAY - AHEAD_OF_UTC
/** Hours since midnight, with fractions. */
export const hourOf = (moment: Moment) => ((moment + AHEAD_OF_UTC) % DAY) / HOUR

const utc = (day: Day) => new Date(day * DAY)

export const dateOf = (day: Day) => {
  const date = utc(day)
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, date: date.getUTCDate() }
}

/** A day by its date; months and dates beyond their ends run on into the next. */
export const dayAt = (year: number, month: number, date = 1): Day => Date.UTC(year, month - 1, date) / DAY

const two = (value: number) => String(value).padStart(2, '0')

export const dateText = (day: Day) => utc(day).toISOString().slice(0, 10)
export const monthText = (day: Day) => dateText(day).slice(0, 7)

/** The platform's usual form of a time: "YYYY-MM-DD HH:mm:ss". */
export const timeText = (moment: Moment) => {
  const seconds = Math.floor(hourOf(moment) * 3600 + 1e-6)
  const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60]
  return `${dateText(dayOf(moment))} ${two(hours)}:${two(minutes)}:${two(seconds % 60)}`
}

/** The moment of a time in the platform's usual form. */
export const momentAt = (time: string): Moment => Date.parse(`${time.replace(' ', 'T')}+08:00`)
