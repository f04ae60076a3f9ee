import type { PermissionEntry, PermissionSet, TenantIdentity, UserInfo } from '@/services/endpoints/account.records'
import type { PerWorkspace } from '@/workspace/types'
import { TavioKestleVersion } from './productApps'

/** A product app that the tenant has. */
export interface EditionEntry {
  label: string
  value: TavioKestleVersion
}

export interface EditionState {
  current: TavioKestleVersion
  all: EditionEntry[]
  allPermissions: Partial<PermissionSet>
}

/** The navigation container, or an empty record before it is there. */
export interface NavigationRef {
  getCurrentRoute?(): { name: string } | undefined
}

export interface StoreState {
  /** Empty while nobody is logged in. */
  user: Partial<UserInfo>
  accessToken: string
  navigationRef: NavigationRef
  refreshStaDetail: unknown
  refeshMsList: boolean
  disableNotify: boolean
  curStationIdType: { tenantIdentity?: string }
  tenantIdentityList: TenantIdentity[]
  bankInfo: { name?: string; logoUrl: string; [field: string]: unknown }
  /** Of the current product app; in "2.0" the user's only list. */
  permission: PermissionEntry[]
  /** Of the station on show. "3.0" only. */
  stationPermission?: PermissionEntry[]
  /** "3.0" only. */
  tavioKestleVersion?: EditionState
}

const common: StoreState = {
  user: {},
  accessToken: '',
  navigationRef: {},
  refreshStaDetail: '',
  refeshMsList: false,
  disableNotify: false,
  curStationIdType: {},
  tenantIdentityList: [],
  bankInfo: { logoUrl: '' },
  permission: [],
}

export const initialState: PerWorkspace<StoreState> = {
  '3.0': {
    ...common,
    stationPermission: [],
    tavioKestleVersion: { current: TavioKestleVersion.care, all: [], allPermissions: {} },
  },
  '2.0': common,
}
