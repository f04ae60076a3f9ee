/** The addresses of the picked photos in the order of picking, after one more has been ticked or unticked. */
export function pickPhoto(picked: readonly string[], uri: string, selected: boolean, limit: number): readonly string[] {
  if (!selected) return picked.filter((other) => other !== uri)
  if (picked.includes(uri)) return picked
  if (picked.length < limit) return [...picked, uri]
  console.log('照片选择已达上限 -> ', limit)
  return picked
}
