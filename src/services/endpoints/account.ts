import type {
  Company,
  CompanyUser,
  LinkedCompany,
  LoginResult,
  OmCompany,
  PermissionSet,
  PersonalInfo,
  SurveyInfo,
  SystemConstructionStatus,
  UserInfo,
  UserListItem,
  UserVersionInfo,
} from './account.records'
import type { PageResult } from './paging'
import { adding, get, post } from './types'
import type { TenantHit, TenantScope, UserInfoIssue } from './users.records'

/** User accounts and login. */
export const user = {
  prefix: '/api',
  index: { ...get<PageResult<UserListItem>>('user'), mock: true },
  show: get('user/{id}'),
  version: get<UserVersionInfo>('manager/user/version'),
  passwordLogin: post<LoginResult>('manager/auth/login'),
  userInfo: get<PersonalInfo>('manager/app/personal/user_info'),
  permissions: get<PermissionSet>('varn-v2-tavio-app/v1/user_tenant/permissions'),
  /** Support-portal user id. */
  pUserId: get<string>('manager/support/puserid'),
  /** Learning-site address. */
  appQLMT: post<string | undefined>('varn-tavio-app/v4/user_tenant/yxt/no_auth_url/app_qlmt'),
  current: get<UserInfo>('manager/user/current'),
  system: get<SystemConstructionStatus>('varn-v2-tavio-app/v1/user_tenant/system_construction_status'),
}

/** SMS code, SMS-code login, logout, token check. */
export const auth = {
  prefix: '/api/manager/auth/',
  /** Sends the SMS code. */
  code: get('sms'),
  /** SMS-code login. */
  legal: get<LoginResult>('sms-legal-login'),
  logout: get('logout'),
  loginStatus: get('login-status'),
}

/** User-tenant: tenant information, user checks, new user, questionnaire marks, phone check. */
export const addUser = {
  prefix: '/api/varn-tavio-app/v1/',
  getTenantRes: post<PageResult<TenantHit>>('user_tenant/tenant_info'),
  checkUseInfo: get<{ dataList?: UserInfoIssue[] }>('user_tenant/exist/user_info'),
  checkIsTenant: get<TenantScope>('user_tenant/tenant'),
  addUser: adding(post<void>('user_tenant/user')),
  clickedQuestionnaire: get('user_tenant/clicked_questionnaire'),
  bannerQuestionnaire: get('user_tenant/banner_questionnaire'),
  clickQuestionnaire: get('user_tenant/click'),
  checkPhoneDuplicate: post<boolean>('user_tenant/checkPhoneDuplicate'),
}

/** Tenant alternatives and EPC tenants. */
export const tenant = {
  prefix: '/api/varn-tavio-app',
  alternatives: post<PageResult<Company>>('v1/user_tenant/tenant/alternatives'),
  tenants: get('v1/epcs/tenants'),
  index: post<PageResult<LinkedCompany>>('v1/epcs/tenants/page'),
  users: get<{ dataList?: CompanyUser[] }>('v1/epcs/tenants/{tenantId}/users'),
  validEpcs: get('v1/epcs/valid_epcs'),
  details: get('v1/epcs/{investorEpcId}/details'),
}

/** EPC tenants. */
export const tenants = {
  prefix: '/api/varn-tavio-app',
  index: post<PageResult<LinkedCompany>>('v1/epcs/tenants/page'),
  getTenants: get<{ dataList?: OmCompany[] }>('v1/epcs/tenants'),
  addTenants: adding(post('v1/epcs/tenants')),
  alternatives: post<PageResult<Company>>('v1/epcs/tenants/alternatives'),
  users: get<{ dataList?: CompanyUser[] }>('v1/epcs/tenants/{tenantId}/users'),
  validEpcs: get('v1/epcs/valid_epcs'),
  details: get('v1/epcs/{investorEpcId}/details'),
}

/** Tenant application logos. */
export const manager = {
  prefix: '/api/manager',
  logo: get<{ squareLogoFileUrl?: string }>('rpc/tenants/{tenant_id}/applications/{applicationCode}/logos'),
}

/** Feedback. */
export const suggestion = {
  prefix: '/api/varn-tavio-app/user_tenant/v1',
  uploadImage: post<string>('feedbacks/images'),
  feedback: adding(post('feedbacks')),
}

/** Questionnaire. */
export const survey = {
  prefix: '/api/varn-v2-tavio-app',
  v1: get<SurveyInfo | undefined>('questionnaire/v1'),
}
