import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import type { Endpoint } from '@/services/endpoints/types'
import type { Call } from './call'
import { catalogue } from './catalogue'

interface Route {
  pattern: RegExp
  /** What the tables call each place of the path: several tables may hold one address. */
  places: string[][]
  handler: (call: Call) => unknown
  /** Answered without a login. */
  open: boolean
  /** Parameters that change nothing here. */
  ignores: readonly string[]
}

const routes = new Map<string, Route>()

const PLACE = /\{([\w-]+)\??\}/g

/** The query that some paths hold plays no part in finding them. */
const keyOf = (method: string, path: string) => `${method.toUpperCase()} ${path.split('?')[0]}`

/** An address stays the same whatever its places are called. */
const shapeOf = (method: string, path: string) => keyOf(method, path).replace(PLACE, '{}')

const placesOf = (shape: string) => {
  const names = [...catalogue.values()]
    .filter(({ method, path }) => shapeOf(method, path) === shape)
    .map(({ method, path }) => [...keyOf(method, path).matchAll(PLACE)].map(([, name = '']) => name))
  return (names[0] ?? []).map((_, index) => [...new Set(names.map((all) => all[index] ?? ''))])
}

type FieldOf<Data, Name> = Data extends unknown ? Data[Name & keyof Data] : never

/** `Given`, where no value fits a field that the record `Data` doesn't declare, however deep it lies. */
type Declared<Given, Data> = [Data] extends [never]
  ? never
  : unknown extends Data
    ? Given
    : { [Name in keyof Given]: Declared<Given[Name], FieldOf<Data, Name>> }

/**
 * Lets a handler answer an endpoint: what it returns is the answer's data, and a thrown `failure(code, text)`
 * refuses the call. An address has one handler, also when several tables hold it.
 */
export function serve<Data, Given extends Data>(
  endpoint: Endpoint<Data>,
  handler: (call: Call) => Given & Declared<Given, Data>,
  { open = false, ignores = [] }: Partial<Pick<Route, 'open' | 'ignores'>> = {},
) {
  const entry = catalogue.get(endpoint)
  if (!entry) throw new Error(`No endpoint table holds ${JSON.stringify(endpoint)}`)
  const shape = shapeOf(entry.method, entry.path)
  if (routes.has(shape)) throw new Error(`${entry.name}: another handler answers ${shape} already.`)
  const pattern = new RegExp(`^${shape.replaceAll('{}', '([^/]+)')}$`)
  routes.set(shape, { pattern, places: placesOf(shape), handler, open, ignores })
}

export function find(method: string, path: string) {
  const key = keyOf(method, path)
  const route =
    routes.get(key) ?? [...routes.values()].find(({ places, pattern }) => places.length && pattern.test(key))
  if (!route) return undefined
  const values = route.pattern.exec(key)?.slice(1).map(decodeURIComponent) ?? []
  const params = route.places.flatMap((names, index) => names.map((name) => [name, values[index]] as const))
  return { ...route, params: Object.fromEntries(params) }
}

/** Endpoints that screens may call and that no handler answers. */
export const missing = () => [...catalogue.values()].filter(({ method, path }) => !routes.has(shapeOf(method, path)))

/** Every file below the folder `handlers` serves its endpoints when it is loaded. */
export async function loadHandlers() {
  const folder = join(__dirname, '../handlers')
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' }))
    if (name.endsWith('.ts')) require(join(folder, name))
}
