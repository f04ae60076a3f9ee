import type { LoginResult } from '@/services/endpoints/account.records'

/** Login pages stand before the workspaces and inside each of them: whom they ask and what follows differs. */
export interface LoginRoad {
  /** Finds out which hosts serve the account; all further calls go there. */
  lookUp?(phone: string): Promise<void>
  requestCode(phone: string): Promise<unknown>
  /** Resolves when the session is stored. */
  loginByPassword(phone: string, password: string): Promise<LoginResult>
  loginByCode(phone: string, code: string): Promise<LoginResult>
  /** Fetches what the new session still lacks. Resolves when the login page has done its part. */
  follow(result: LoginResult): Promise<void>
}
