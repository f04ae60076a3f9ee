/** Tells what stands in a text style of its own from elements, which are placed unchanged. */
export function isText(value: unknown): value is string | number {
  return typeof value === 'string' || typeof value === 'number'
}
