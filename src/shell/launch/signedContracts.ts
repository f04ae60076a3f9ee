import { environments } from '@/config/environment'
import { deviceHeaders } from '@/services/deviceInfo'
import type { SignedContract } from '@/services/endpoints/assets.records'
import { api } from '@/services/endpoints/groups'
import { inTime } from '@/utils/inTime'
import type { Workspace } from '@/workspace/types'

/**
 * The stations whose freshly signed contract awaits the user. Asked outside the request client: whatever comes back,
 * it neither ends the session nor keeps the user from the app.
 */
export async function signedContracts(workspace: Workspace, token: string, signal: AbortSignal) {
  const { prefix, index } = api[workspace].assetsFile
  try {
    const response = await fetch(environments[workspace].host + prefix + index.get, {
      headers: { ...deviceHeaders(), 'tavio-location': 'HHome', 'access-token': token },
      signal: inTime(signal),
    })
    const { data } = (await response.json()) as { data?: { dataList?: SignedContract[] } }
    return data?.dataList ?? []
  } catch (error) {
    console.log('No signed contracts known:', error)
    return []
  }
}
