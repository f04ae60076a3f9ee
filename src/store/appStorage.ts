import { secureStorage } from '@/platform/secureStorage'
import { storage } from '@/platform/storage'
import { LOCALSTORAGE_TOKEN } from '@/utils/constants'

const placeOf = (key: string) => (key === LOCALSTORAGE_TOKEN ? secureStorage : storage)

/**
 * What each key holds, as text, once it has been read or written. Work on one key waits for the work before it,
 * so a slow read never brings back what has been replaced or removed meanwhile.
 */
const records = new Map<string, Promise<string | null>>()

function next(key: string, work: () => Promise<string | null>): Promise<string | null> {
  const before = records.get(key)
  const result = before ? before.then(work, work) : work()
  records.set(key, result)
  const forget = () => {
    if (records.get(key) === result) records.delete(key)
  }
  // An absent record may be written behind this module's back: nothing is remembered of it.
  result.then((text) => text === null && forget(), forget)
  return result
}

/** The app's settings and session that outlive it: any JSON value under a key, wrapped as {rawData}. */
export const appStorage = {
  async save({ key, data }: { key: string; data: unknown }): Promise<void> {
    const text = JSON.stringify({ rawData: data })
    await next(key, async () => {
      await placeOf(key).setItem(key, text)
      return text
    })
  },

  /** Rejects when nothing is stored. */
  async load<Data>({ key }: { key: string }): Promise<Data> {
    const text = await (records.get(key) ?? next(key, () => placeOf(key).getItem(key)))
    if (text === null) throw new Error(`Nothing is stored under "${key}".`)
    return JSON.parse(text).rawData
  },

  async remove({ key }: { key: string }): Promise<void> {
    await next(key, async () => {
      await placeOf(key).removeItem(key)
      return null
    })
  },
}
