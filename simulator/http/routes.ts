import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import type { Endpoint } from '@/services/endpoints/types'
import type { Call } from './call'
import { catalogue } from './catalogue'

interface Route {
  pattern: RegExp
  places: string[]
  handler: (call: Call) => unknown
  /** Answered without a login. */
  open: boolean
}

const routes = new Map<string, Route>()

const PLACE = /\{([\w-]+)\??\}/g

/** The query that some paths hold plays no part in finding them. */
const keyOf = (method: string, path: string) => `${method.toUpperCase()} ${path.split('?')[0]}`

/**
 * Lets a handler answer an endpoint: what it returns is the answer's data, and a thrown `failure(code, text)`
 * refuses the call.
 */
export function serve<Data>(
  endpoint: Endpoint<Data>,
  handler: (call: Call) => NoInfer<Data> | Promise<NoInfer<Data>>,
  { open = false } = {},
) {
  const entry = catalogue.get(endpoint)
  if (!entry) throw new Error(`No endpoint table holds ${JSON.stringify(endpoint)}`)
  const key = keyOf(entry.method, entry.path)
  const pattern = new RegExp(`^${key.replace(PLACE, '([^/]+)')}$`)
  const places = [...key.matchAll(PLACE)].map(([, name = '']) => name)
  routes.set(key, { pattern, places, handler, open })
}

export function find(method: string, path: string) {
  const key = keyOf(method, path)
  const route =
    routes.get(key) ?? [...routes.values()].find(({ places, pattern }) => places.length && pattern.test(key))
  if (!route) return undefined
  const values = route.pattern.exec(key)?.slice(1).map(decodeURIComponent) ?? []
  return { ...route, params: Object.fromEntries(route.places.map((name, index) => [name, values[index]])) }
}

/** Endpoints that screens may call and that no handler answers. */
export const missing = () => [...catalogue.values()].filter(({ method, path }) => !routes.has(keyOf(method, path)))

/** Every file in the folder `handlers` serves its endpoints when it is loaded. */
export async function loadHandlers() {
  const folder = join(__dirname, '../handlers')
  for (const name of readdirSync(folder)) require(join(folder, name))
}
