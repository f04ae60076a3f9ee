import { withoutDirectionMarks } from '@/platform/directionMarks'
import { isRecord } from '@/utils/isRecord'

/**
 * An answer as screens may rely on it: without `data` that holds nothing, without the empty entries in its lists of
 * records, and without marks in its texts that turn the figures after them round. In lists of figures an empty entry has
 * a meaning, such as an hour without a value, and so it has in the fields of records.
 */
export function cleanAnswer<Value>(answer: Value): Value {
  if (isRecord(answer) && answer.data === null) delete answer.data
  return clean(answer) as Value
}

function clean(value: unknown): unknown {
  if (typeof value === 'string') return withoutDirectionMarks(value)
  if (Array.isArray(value)) return (value.some(isRecord) ? value.filter((entry) => entry !== null) : value).map(clean)
  if (isRecord(value)) for (const [name, inner] of Object.entries(value)) value[name] = clean(inner)
  return value
}
