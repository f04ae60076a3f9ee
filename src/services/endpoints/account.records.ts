import type { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'

/** The record that the platform keeps of a user, as far as the app reads it. */
export interface UserInfo {
  id: string
  name?: string
  phone?: string
  tenantId?: string
  /** Added by the app after the login. */
  clientIp?: string
  [field: string]: unknown
}

export type IdentityCode = 'bank' | 'partner' | 'platformManager' | 'investorOwner' | 'demo'

export interface TenantIdentity {
  code: IdentityCode
  [field: string]: unknown
}

export interface TenantProduct {
  code: string
  [field: string]: unknown
}

export interface LoginResult {
  token: string
  userInfo: UserInfo
  tenantIdentityList?: TenantIdentity[]
  tenantProductList?: TenantProduct[]
}

/** Which workspace an account uses and, for "3.0", which hosts serve it. */
export interface UserVersionInfo {
  version?: string
  domain?: string
  supportDomain?: string
}

export interface PermissionEntry {
  /** The screen element that the permission opens. */
  componentId: string
  enable: boolean
}

/** The permissions of a user in each product app of "3.0". */
export interface PermissionSet {
  assetsManagePermissions: PermissionEntry[]
  carePermissions: PermissionEntry[]
  powerPermissions: PermissionEntry[]
}

export interface PersonalInfo {
  userName?: string
  role?: string
  companyName?: string
  loginAccount?: string
}

/** The questionnaire that runs at present. */
export interface SurveyInfo {
  title?: string
  content?: string
  questionnaireUrl: string
  appWindowPictureUrl?: string
  appBannerPictureUrl?: string
}

/** What the stations of the tenant consist of. */
export interface SystemConstructionStatus {
  inServiceSystems?: `${SYSTEM_TYPE_ENUM}`[]
}

export interface Company {
  id: string | number
  name: string
}

/** A user in a plain list. */
export interface UserListItem {
  id: string
  title: string
}

/** A company that maintains stations. */
export interface OmCompany {
  tenantId: string | number
  tenantName: string
}

/** One that maintains those of the user's company, and who answers for it. */
export interface LinkedCompany {
  tenantName?: string
  userRealName?: string
  userPhone?: string
}

export interface CompanyUser {
  id: string | number
  realName: string
  phone?: string
}
