import dayjs from 'dayjs'

interface Section {
  beginDateTime: string
  endDateTime: string
}

/** The moments of a section, so many minutes apart; on this day none that is still to come. */
export function getXAxis({ beginDateTime, endDateTime }: Section, interval?: number | null): string[] {
  const step = (interval && interval > 0 ? interval : 30) * 60_000
  const lastMoment = dayjs(endDateTime)
  const now = dayjs().startOf('second')
  const end = lastMoment.isSame(now, 'day') ? now : lastMoment
  const begin = dayjs(beginDateTime)
  const count = Math.max(0, Math.ceil(end.diff(begin) / step)) || 0
  return Array.from({ length: count }, (_, index) => begin.add(index * step).format('YYYY-MM-DD HH:mm'))
}
