/** A copy of a record without some of its keys. */
export function omit<Entry extends object, Key extends PropertyKey>(entry: Entry, keys?: readonly Key[]) {
  const left = Object.entries(entry).filter(([key]) => !(Array.isArray(keys) && keys.includes(key)))
  return Object.fromEntries(left) as Omit<Entry, Key>
}
