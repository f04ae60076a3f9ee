import { environments } from '@/config/environment'
import { deviceHeaders } from '@/services/deviceInfo'
import type { SignedContract } from '@/services/endpoints/assets.records'
import { api } from '@/services/endpoints/groups'
import type { Workspace } from '@/workspace/types'

/** Milliseconds that the user waits for this answer at most. */
const TIMEOUT = 10_000

/**
 * The stations whose freshly signed contract awaits the user. Asked outside the request client: whatever comes back,
 * it neither ends the session nor keeps the user from the app.
 */
export async function signedContracts(workspace: Workspace, token: string, signal: AbortSignal) {
  const { prefix, index } = api[workspace].assetsFile
  const call = new AbortController()
  const cancel = () => call.abort()
  signal.addEventListener('abort', cancel)
  const timer = setTimeout(cancel, TIMEOUT)
  try {
    const response = await fetch(environments[workspace].host + prefix + index.get, {
      headers: { ...deviceHeaders(), 'tavio-location': 'HHome', 'access-token': token },
      signal: call.signal,
    })
    const { data } = (await response.json()) as { data?: { dataList?: SignedContract[] } }
    return data?.dataList ?? []
  } catch (error) {
    console.log('No signed contracts known:', error)
    return []
  } finally {
    clearTimeout(timer)
    signal.removeEventListener('abort', cancel)
  }
}
