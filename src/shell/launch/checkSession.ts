import { loadChartCode } from '@/components/chart/chartCode'
import { clients } from '@/services/clients'
import type { TenantProduct, UserInfo } from '@/services/endpoints/account.records'
import type { SignedContract } from '@/services/endpoints/assets.records'
import { api } from '@/services/endpoints/groups'
import { completeUserLater } from '@/services/session'
import { updateAccessToken, updateUserInfo } from '@/store/actions'
import { appStorage } from '@/store/appStorage'
import { stores } from '@/store/stores'
import { LOCALSTORAGE_TOKEN, TENANT_PRODUCT_LIST, USER_INFO } from '@/utils/constants'
import { events } from '@/utils/events'
import { reasonOf, SESSION_OVER } from '@/utils/failures'
import { session } from '@/workspace/session'
import type { Workspace } from '@/workspace/types'
import { openProductApps } from './openProductApps'
import { askPermissions, takePermissions } from './permissionsAhead'
import { signedContracts } from './signedContracts'

type Target = { name: 'Login' | 'TabsNavigationCenter' } | { name: 'AssetContract'; params: { data: SignedContract[] } }

/**
 * Checks the stored session with the platform, loads what belongs to it, and tells where the user goes from here.
 * Without a verdict of the platform, such as in a lift, the session stays and the answer is the reason.
 */
export async function checkSession(workspace: Workspace, signal: AbortSignal): Promise<Target | string> {
  const token = await appStorage.load<string>({ key: LOCALSTORAGE_TOKEN }).catch(() => '')
  stores[workspace].dispatch(updateAccessToken(token))
  // The client announces a session that the platform refuses.
  let refused = false
  const unsubscribe = events.on('reLanuch', () => {
    refused = true
  })
  const status = clients[workspace].send(api[workspace].auth.loginStatus, { token }, { signal })
  // Neither needs the verdict, and each would cost another way to the platform and back.
  const signed = signedContracts(workspace, token, signal)
  if (token) askPermissions(workspace, token)
  // What the home's charts run comes while the platform answers.
  void loadChartCode()
  try {
    await status
  } catch (error) {
    console.log('登录验证失败', error, new Date())
    // There is nothing to keep, or nothing that the platform still knows.
    if ((!token || error === SESSION_OVER) && !signal.aborted) events.emit('reLanuch', token && SESSION_OVER)
    return refused ? { name: 'Login' } : reasonOf(error)
  } finally {
    unsubscribe()
  }

  const [contracts] = await Promise.all([
    signed,
    loadUser(workspace, token),
    session[workspace].productApps && loadProductApps(),
  ])
  if (contracts.length === 0) return { name: 'TabsNavigationCenter' }
  // Who has contracts to read comes to the tabs much later.
  takePermissions(token)
  return { name: 'AssetContract', params: { data: contracts } }
}

// The tabs read the user and the current product app as soon as they open, so both are loaded before.

async function loadUser(workspace: Workspace, token: string) {
  try {
    const userInfo = await appStorage.load<UserInfo>({ key: USER_INFO })
    stores[workspace].dispatch(updateUserInfo(userInfo))
    completeUserLater(workspace, { token, userInfo })
  } catch (error) {
    console.log('No user is stored:', error)
  }
}

async function loadProductApps() {
  try {
    await openProductApps(await appStorage.load<TenantProduct[]>({ key: TENANT_PRODUCT_LIST }))
  } catch (error) {
    console.log('Load TenantProductList Failed', error)
  }
}
