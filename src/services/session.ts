import { environments } from '@/config/environment'
import { clearBrowsingData } from '@/platform/browsingData'
import {
  updateAccessToken,
  updateDisableNotify,
  updatePermissionList,
  updateTenantIdentityList,
  updateUserInfo,
} from '@/store/actions'
import { appStorage } from '@/store/appStorage'
import { emptySession, stores } from '@/store/stores'
import {
  CURRENT_API_HOST,
  CURRENT_PRODUCT_VERSION,
  CURRENT_SUPPORT_HOST,
  CURRENT_USER_VERSION,
  LOCALSTORAGE_TOKEN,
  LOGIN_CLICK,
  PERMISSION_LIST,
  TENANT_PRODUCT_LIST,
  TENANTIDENTITY_LIST,
  USER_INFO,
} from '@/utils/constants'
import type { Workspace } from '@/workspace/types'
import { clients } from './clients'
import type { LoginResult, TenantIdentity } from './endpoints/account.records'
import { api } from './endpoints/groups'

/** Where an account lives: its workspace and, in "3.0", the hosts that serve it. */
export interface Account {
  workspace: Workspace
  host?: string
  supportHost?: string
}

/** Everything else that is stored belongs to the phone and stays, the consent and the introduction among it. */
const SESSION_KEYS = [
  LOCALSTORAGE_TOKEN,
  USER_INFO,
  TENANTIDENTITY_LIST,
  PERMISSION_LIST,
  CURRENT_PRODUCT_VERSION,
  CURRENT_USER_VERSION,
  CURRENT_API_HOST,
]

let last: Promise<unknown> = Promise.resolve()

/** A session that ends and one that begins never mix their records: each waits for the one before it. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const result = last.then(work)
  last = result.catch(() => undefined)
  return result
}

const save = (key: string, data: unknown) => appStorage.save({ key, data })

/** Sends all further requests of "3.0" to the hosts of an account, or back to the platform's own. */
export function moveToHosts({ host, supportHost }: Partial<Account> = {}) {
  const platform = environments['2.0']
  environments['3.0'].host = host || platform.host
  environments['3.0'].supportHost = supportHost || platform.supportHost
}

/** For the next start of the app, which opens the same workspace on the same hosts. */
async function saveAccount({ workspace, host, supportHost }: Account) {
  await save(CURRENT_USER_VERSION, workspace)
  if (workspace === '2.0') return
  await (host ? save(CURRENT_API_HOST, host) : appStorage.remove({ key: CURRENT_API_HOST }))
  await (supportHost ? save(CURRENT_SUPPORT_HOST, supportHost) : appStorage.remove({ key: CURRENT_SUPPORT_HOST }))
}

export const rememberAccount = (account: Account) => inTurn(() => saveAccount(account))

/** A stored token tells that all records of its session are there: it goes first and comes last. */
async function saveSession({ token, userInfo, ...lists }: LoginResult) {
  await appStorage.remove({ key: LOCALSTORAGE_TOKEN })
  await save(USER_INFO, userInfo)
  await save(TENANTIDENTITY_LIST, lists.tenantIdentityList ?? [])
  await save(TENANT_PRODUCT_LIST, lists.tenantProductList ?? [])
  await save(userInfo.id + LOGIN_CLICK, true)
  await save(LOCALSTORAGE_TOKEN, token)
}

/** Resolves when everything is stored that the workspace reads at its start. */
export const beginSession = (login: LoginResult, account?: Account) =>
  inTurn(async () => {
    emptySession()
    // The first requests are sent before the workspace has read them from storage, and what this user was still sending
    // as his last session ended goes on.
    for (const { dispatch } of Object.values(stores)) {
      dispatch(updateAccessToken(login.token))
      dispatch(updateUserInfo(login.userInfo))
    }
    try {
      if (account) {
        // Again, as a refused attempt may have cleared them since the account was looked up.
        moveToHosts(account)
        await saveAccount(account)
      }
      await saveSession(login)
    } catch (error) {
      console.warn('The session is not stored:', error)
      emptySession()
      throw '登录信息保存失败，请重试'
    }
  })

/** Saves what belongs to a session, unless that has ended meanwhile. */
const saveWithin = (token: string, key: string, data: unknown) =>
  inTurn(async () => {
    const current = await appStorage.load({ key: LOCALSTORAGE_TOKEN }).catch(() => undefined)
    if (current === token) await save(key, data)
  })

/** Adds the user's address to the stored record. */
export async function completeUser(workspace: Workspace, { token, userInfo }: Pick<LoginResult, 'token' | 'userInfo'>) {
  const { data } = await clients[workspace].send(api[workspace].user.current)
  await saveWithin(token, USER_INFO, { ...userInfo, clientIp: data.clientIp })
}

/** What the user may do, for a start at which the platform can't tell it. */
export const rememberPermissions = (token: string, permissions: object) =>
  saveWithin(token, PERMISSION_LIST, permissions)

/** What the user has become since the login. */
export const rememberIdentities = (token: string, identities: readonly TenantIdentity[]) =>
  saveWithin(token, TENANTIDENTITY_LIST, identities)

/** For those who don't wait for it. */
export const completeUserLater = (...session: Parameters<typeof completeUser>) => {
  completeUser(...session).catch((error) => console.log('The address of the user is unknown:', error))
}

async function removeAll(keys: readonly string[]) {
  for (const key of keys) {
    // A key that cannot be removed must not keep the user in a dead session.
    await appStorage.remove({ key }).catch((error) => console.warn(`"${key}" is still stored:`, error))
  }
}

/** Whoever logs in next must not meet pages or documents of the user before. Nobody waits for it. */
const clearTraces = () => {
  clearBrowsingData().catch((error) => console.warn('Pages and documents are still kept:', error))
}

/** Forgets the user while the workspace stays open. Screens that are not closed yet keep their token. */
export function leaveSession(workspace: Workspace) {
  clearTraces()
  const { dispatch } = stores[workspace]
  dispatch(updateUserInfo({}))
  dispatch(updateTenantIdentityList([]))
  dispatch(updateDisableNotify(false))
  dispatch(updatePermissionList([]))
  return inTurn(() => removeAll([LOCALSTORAGE_TOKEN, USER_INFO, TENANTIDENTITY_LIST, PERMISSION_LIST]))
}

export const endSession = () =>
  inTurn(async () => {
    clearTraces()
    await removeAll(SESSION_KEYS)
    moveToHosts()
  })
