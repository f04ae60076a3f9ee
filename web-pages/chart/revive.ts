import { functions } from './functions'
import { Markup } from './html'

export interface FunctionReference {
  $function: string
  arguments: unknown[]
}

type PageFunction = (...given: unknown[]) => unknown

/** A map: no name reaches what every object has. */
const pageFunctions = new Map(Object.entries(functions)) as Map<string, (...given: unknown[]) => PageFunction>

const isReference = (value: object): value is FunctionReference => '$function' in value

/** Puts the page's functions where an option names them. */
export function revive(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(revive)
  if (value === null || typeof value !== 'object') return value
  if (!isReference(value)) {
    const revived: Record<string, unknown> = {}
    for (const [key, part] of Object.entries(value)) revived[key] = revive(part)
    return revived
  }
  const make = pageFunctions.get(value.$function)
  if (!make) throw new Error(`The chart page has no function ${value.$function}.`)
  const run = make(...value.arguments)
  return (...given: unknown[]) => {
    const result = run(...given)
    return result instanceof Markup ? result.text : result
  }
}
