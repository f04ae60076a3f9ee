import { useNavigation } from '@react-navigation/native'
import { useLeaving } from '@/hooks/useLeaving'
import { clients } from '@/services/clients'
import type { LoginResult } from '@/services/endpoints/account.records'
import type { Endpoint } from '@/services/endpoints/types'
import { beginSession, completeUserLater } from '@/services/session'
import { useApi } from '@/services/useApi'
import { updateTenantIdentityList } from '@/store/actions'
import { stores } from '@/store/stores'
import { useWorkspace } from '@/workspace/useWorkspace'
import { openProductApps } from '../launch/openProductApps'
import type { LoginRoad } from './road'

/** Login inside a workspace, which stays open. */
export function useInside(): LoginRoad {
  const { id, session } = useWorkspace()
  const { user, auth, assetsFile } = useApi()
  const navigation = useNavigation()
  // An answer that comes after the page has gone must not begin a session.
  const signal = useLeaving()

  const send = <Data>(endpoint: Endpoint<Data>, params?: object) => clients[id].send(endpoint, params, { signal })

  const enter = async ({ data }: { data: LoginResult }) => {
    await beginSession(data)
    stores[id].dispatch(updateTenantIdentityList(data.tenantIdentityList ?? []))
    if (session.productApps) await openProductApps(data.tenantProductList ?? [])
    return data
  }

  return {
    requestCode: (phone) => send(auth.code, { phone }),
    loginByPassword: async (phone, password) =>
      enter(await send(user.passwordLogin, { account: phone, pwd: password, rememberMe: false })),
    loginByCode: async (phone, code) => enter(await send(auth.legal, { code, phone })),
    async follow(result) {
      completeUserLater(id, result)
      const { data } = await send(assetsFile.index)
      const contracts = data.dataList ?? []
      navigation.reset({
        routes: [
          contracts.length > 0
            ? { name: 'AssetContract', params: { data: contracts } }
            : { name: 'TabsNavigationCenter' },
        ],
      })
    },
  }
}
