/** A key of a record, or the keys that lead down to a value in it. */
export type KeyPath = string | readonly string[]

type Entry = Readonly<Record<string, unknown>>

/**
 * A copy of a record with another value at the end of a path, or with what a function makes of the present one. What is
 * missing on the way is created.
 */
export function withValueAt<Form extends object>(form: Form, path: KeyPath, value: unknown): Form {
  const [key = '', ...rest] = typeof path === 'string' ? [path] : path
  const inner = (form as Entry)[key]
  const changed = () => (typeof value === 'function' ? value(inner) : value)
  return { ...form, [key]: rest.length > 0 ? withValueAt((inner ?? {}) as Entry, rest, value) : changed() }
}
