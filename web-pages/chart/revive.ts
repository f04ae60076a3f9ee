import { functionsAfter, type Tap } from './functions'
import { Markup } from './html'

export interface FunctionReference {
  $function: string
  arguments: unknown[]
}

type PageFunction = (...given: unknown[]) => unknown

const isReference = (value: object): value is FunctionReference => '$function' in value

/** Puts the page's functions where an option names them. `tap` is the last one on the chart. */
export function revive(option: unknown, tap: Tap): unknown {
  // A map: no name reaches what every object has.
  const functions = new Map(Object.entries(functionsAfter(tap))) as Map<string, (...given: unknown[]) => PageFunction>

  function reviveIn(value: unknown): unknown {
    if (Array.isArray(value)) return value.map(reviveIn)
    if (value === null || typeof value !== 'object') return value
    if (!isReference(value)) {
      const revived: Record<string, unknown> = {}
      for (const [key, part] of Object.entries(value)) revived[key] = reviveIn(part)
      return revived
    }
    const make = functions.get(value.$function)
    if (!make) throw new Error(`The chart page has no function ${value.$function}.`)
    const run = make(...value.arguments)
    return (...given: unknown[]) => {
      const result = run(...given)
      return result instanceof Markup ? result.text : result
    }
  }
  return reviveIn(option)
}
