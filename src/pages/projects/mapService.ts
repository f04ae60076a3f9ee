import { AMAP_KEY, AmapApi } from '@/config/environment'
import type { AddressPick } from '@/services/endpoints/contracts.records'
import { entriesOf } from '@/utils/entriesOf'
import { FAILED, NO_CONNECTION } from '@/utils/failures'
import { inTime } from '@/utils/inTime'

/** The service sends an empty list where it knows no text. */
type Told = string | readonly never[]

export interface Place {
  name?: Told
  adcode?: Told
  /** Street and number. */
  address?: Told
  pname?: Told
  cityname?: Told
  adname?: Told
  pcode?: string
  /** Longitude and latitude, with a comma between them. */
  location?: Told
}

interface District {
  name?: Told
  adcode?: Told
  districts?: District[]
}

export interface City {
  name: string
  adcode: string
}

const GOOD = '10000'
/** What was typed is empty, badly formed or not allowed. */
const WORDS_REFUSED = ['20000', '20001', '20012']

const text = (told?: Told | null) => (typeof told === 'string' ? told : '')

/** Asks the outside service: it gets neither the platform's headers nor its token. */
async function ask<Answer>(path: string, query: Record<string, string>, signal: AbortSignal): Promise<Answer> {
  const values = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
  try {
    const response = await fetch(`${AmapApi.host}${path}?${values.join('&')}`, { signal: inTime(signal) })
    return await response.json()
  } catch {
    throw NO_CONNECTION
  }
}

export function pickOf(place: Place): AddressPick {
  const { name, adcode, address, pname, cityname, adname, location } = place
  const [longitude, latitude] = text(location).split(',')
  return {
    name: text(name),
    adcode: text(adcode),
    simpleAddress: text(address),
    address: [pname, cityname, adname, address].map(text).join(''),
    ...(latitude !== undefined && { longitude, latitude }),
    poi: place,
  }
}

/** Up to ten places of a city; none for words that the service doesn't take. */
export async function findPlaces(keywords: string, city: string, signal: AbortSignal) {
  const query = { keywords, city, key: AMAP_KEY, extensions: 'all', offset: '10' }
  const { infocode = '', pois } = await ask<{ infocode?: string; pois?: Place[] }>(AmapApi.place, query, signal)
  if (WORDS_REFUSED.includes(infocode)) return []
  if (infocode !== GOOD) throw FAILED
  return entriesOf(pois).map(pickOf)
}

/** All cities of the country, province by province. */
export async function findCities(signal: AbortSignal): Promise<City[]> {
  const query = { key: AMAP_KEY, keywords: '中国', subdistrict: '2' }
  const answer = await ask<{ infocode?: string; districts?: District[] }>(AmapApi.district, query, signal)
  if (answer.infocode !== GOOD) throw FAILED
  const [country] = entriesOf(answer.districts)
  return entriesOf(country?.districts).flatMap(({ districts }) =>
    entriesOf(districts).map(({ name, adcode }) => ({ name: text(name), adcode: text(adcode) })),
  )
}
