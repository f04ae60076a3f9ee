import { createContext, use } from 'react'
import type { PermissionEntry } from '@/services/endpoints/account.records'

export interface OwnPermissions {
  list: readonly PermissionEntry[]
  /** Whether an empty list counts as none given. */
  replacesEmpty: boolean
}

/** Provided by `StoreProvider`, so that screens draw themselves anew when the permissions change. */
export const PermissionContext = createContext<OwnPermissions>({ list: [], replacesEmpty: false })

/** For callbacks, which can't read what is provided to a screen. */
export const permits = (list: readonly PermissionEntry[], componentId: string) =>
  list.find((entry) => entry.componentId === componentId)?.enable

/**
 * Whether the user may see a screen element, by the given list or else by the user's own; undefined counts as no.
 * Called anywhere with a list that has entries, otherwise while a screen renders, also in conditions and loops.
 */
export function checkPermission(componentId: string, list?: readonly PermissionEntry[]) {
  if (list && list.length > 0) return permits(list, componentId)
  const own = use(PermissionContext)
  return permits(list && !own.replacesEmpty ? list : own.list, componentId)
}
