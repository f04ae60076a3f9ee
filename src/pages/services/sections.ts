import type { TabItem } from '@/components/basic/tabs/TextTab'
import type { IdentityCode, PermissionEntry, TenantIdentity } from '@/services/endpoints/account.records'
import { permits } from '@/store/checkPermission'
import type { Hub, ServiceEntry } from './hubs'

/** A group as the user sees it. It is its own tab. */
export interface SectionTab extends TabItem {
  key: string
  modules: readonly ServiceEntry[]
  height: number
  /** Of the sections above it. */
  cumulativeHeight: number
}

/** The services that a user may open. Groups without any are left out. */
export function sectionsOf(
  { groups, columns, frame, row }: Hub,
  permissions: readonly PermissionEntry[],
  identities?: readonly TenantIdentity[] | null,
): SectionTab[] {
  const isOneOf = (...codes: IdentityCode[]) => identities?.some(({ code }) => codes.includes(code))
  const buildsStations = isOneOf('platformManager', 'partner') && !isOneOf('demo')
  const sections: SectionTab[] = []
  let cumulativeHeight = 0
  for (const [index, { label, permission, entries }] of groups.entries()) {
    if (permission && !permits(permissions, permission)) continue
    const modules = entries.filter(
      ({ id, forBuilders }) => permits(permissions, id) && (buildsStations || !forBuilders),
    )
    if (modules.length === 0) continue
    const height = frame + row * Math.ceil(modules.length / columns)
    sections.push({ key: String(index), label, modules, height, cumulativeHeight })
    cumulativeHeight += height
  }
  return sections
}

/** The section at the top of a list that was scrolled so far. */
export const sectionAt = (sections: readonly SectionTab[], offset: number) =>
  sections.findLast(({ cumulativeHeight }) => cumulativeHeight <= offset) ?? sections[0]
