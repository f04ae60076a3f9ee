import type { ConfigType } from 'dayjs'
import { timeFormatNew } from '@/utils/convert'
import { stationTime } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

/** How long something has lasted: until its end, or until now. */
export function delay(begin: ConfigType, end?: ConfigType) {
  const start = stationTime(begin || null)
  return start.isValid() ? timeFormatNew(stationTime(end || undefined).diff(start, 'minute')) : MISSING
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
