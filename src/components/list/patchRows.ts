/** New values for one shown row: `idKey` names the field that tells which. */
export type RowPatch = { idKey: string } & Record<string, unknown>

export function patchRows<Row>(rows: Row[], patches: RowPatch | readonly RowPatch[]): Row[] {
  const list = Array.isArray(patches) ? patches : [patches as RowPatch]
  return rows.map((row) => {
    const values = row as Record<string, unknown>
    const patch = list.find(({ idKey, ...fields }) => fields[idKey] === values[idKey])
    if (!patch) return row
    const { idKey: _, ...fields } = patch
    return { ...row, ...fields }
  })
}
