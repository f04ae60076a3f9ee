import type { PageResult } from '@/services/endpoints/paging'
import { entriesOf } from '@/utils/entriesOf'

type Id = string | number

/** Whether a list of all that there is lacks a record. A part of the list proves nothing. */
export function isGone(id: Id | undefined, page?: Partial<PageResult<{ id: Id }>>): boolean {
  const { dataList, total } = page ?? {}
  if (!Array.isArray(dataList) || dataList.length < Number(total ?? 0)) return false
  return !entriesOf(dataList).some((record) => String(record.id) === String(id))
}
