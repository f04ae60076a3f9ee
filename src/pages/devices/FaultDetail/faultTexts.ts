import dayjs from 'dayjs'
import { timeFormatNew } from '@/utils/convert'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

export const occurredAt = (time?: string) => getMoment(time, 'YYYY.MM.DD HH:mm')

/** From a time until now. */
export function lastedSince(time?: string) {
  const start = dayjs(time || null)
  return start.isValid() ? timeFormatNew(dayjs().diff(start, 'minute')) : MISSING
}

/** The addresses of the pictures that an alarm brought. */
export function picturesIn(payload?: string | null): string[] {
  if (!payload) return []
  try {
    const { picUrlArray } = JSON.parse(payload) ?? {}
    return entriesOf(picUrlArray).filter((address) => typeof address === 'string')
  } catch {
    // Whatever else an alarm brings is not for users.
    return []
  }
}
