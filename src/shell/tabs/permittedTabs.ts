import type { PermissionEntry } from '@/services/endpoints/account.records'
import { permits } from '@/store/checkPermission'
import type { TabRules } from '@/workspace/tabs'

/** The tabs that a user with these permissions sees. When nobody can tell them, only "我的" is left. */
export const permittedTabs = ({ tabs, byPermission }: TabRules, permissions?: readonly PermissionEntry[]) =>
  tabs.filter(({ id }) =>
    permissions ? !byPermission.includes(id) || permits(permissions, id) === true : id === 'TabMine',
  )
