import type { EditionState, StoreState } from './state'

/** The part of the state that each action replaces by its data. */
export const sliceOf = {
  updateUserInfo: 'user',
  updateAccessToken: 'accessToken',
  setRef: 'navigationRef',
  updateStaDetail: 'refreshStaDetail',
  refeshMsList: 'refeshMsList',
  updateDisableNotify: 'disableNotify',
  updateCurStationIdType: 'curStationIdType',
  updateTenantIdentityList: 'tenantIdentityList',
  updateBankInfo: 'bankInfo',
  updatePermissionList: 'permission',
  updateStationPermissionList: 'stationPermission',
} as const

/** The same for the fields of the product-app slice. */
export const editionFieldOf = {
  updateCurrentTavioKestleVersion: 'current',
  updateAllTavioKestleVersion: 'all',
  updateAllPermissions: 'allPermissions',
} as const

type SliceAction = keyof typeof sliceOf
type EditionAction = keyof typeof editionFieldOf

const slice =
  <Type extends SliceAction>(type: Type) =>
  (data: NonNullable<StoreState[(typeof sliceOf)[Type]]>) => ({ type, data })

const edition =
  <Type extends EditionAction>(type: Type) =>
  (data: EditionState[(typeof editionFieldOf)[Type]]) => ({ type, data })

export const updateUserInfo = slice('updateUserInfo')
export const updateAccessToken = slice('updateAccessToken')
export const navigationRefAction = slice('setRef')
export const updateStaDetail = slice('updateStaDetail')
export const refeshMsList = slice('refeshMsList')
export const updateDisableNotify = slice('updateDisableNotify')
export const updateTenantIdentityList = slice('updateTenantIdentityList')
export const updateBankInfo = slice('updateBankInfo')
export const updatePermissionList = slice('updatePermissionList')
export const updateStationPermissionList = slice('updateStationPermissionList')

export const updateCurrentTavioKestleVersion = edition('updateCurrentTavioKestleVersion')
export const updateAllTavioKestleVersion = edition('updateAllTavioKestleVersion')
export const updateAllPermissions = edition('updateAllPermissions')

export interface AppAction {
  type: SliceAction | EditionAction | 'emptySession'
  data?: unknown
}
