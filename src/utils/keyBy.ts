/** The items by what stands in one of their fields; of items with the same key the last one counts. */
export function keyBy<Item extends object>(items: readonly Item[], field: keyof Item): Record<string, Item>
export function keyBy<Item extends object, Value>(
  items: readonly Item[],
  field: keyof Item,
  map: (item: Item) => Value,
): Record<string, Value>
export function keyBy<Item extends object>(
  items: readonly Item[],
  field: keyof Item,
  map: (item: Item) => unknown = (item) => item,
) {
  const isKey = (value: unknown) => typeof value === 'string' || typeof value === 'number'
  return Object.fromEntries(items.filter((item) => isKey(item[field])).map((item) => [item[field], map(item)]))
}
