/** Why the platform refuses what was typed about a new user. */
export interface UserInfoIssue {
  column: 'phone' | 'name' | 'username' | (string & {})
  errorMsg?: string
}

/** Where a user may add others. */
export interface TenantScope {
  /** He chooses the company by search; anybody else adds users to his own. */
  isTopTenant?: boolean
  tenantInfo?: { id: string; name: string }
}

export interface TenantHit {
  id: string
  tenantId: string
  name?: string
}
