import { LONG, useToast } from '@/components/dialog/useToast'
import { useLeaving } from '@/hooks/useLeaving'
import { clients } from '@/services/clients'
import type { LoginResult } from '@/services/endpoints/account.records'
import { api } from '@/services/endpoints/groups'
import type { Endpoint } from '@/services/endpoints/types'
import { type Account, beginSession, completeUser, moveToHosts, rememberAccount } from '@/services/session'
import { events } from '@/utils/events'
import { reasonOf } from '@/utils/failures'
import type { LoginRoad } from './road'

const { user, auth, assetsFile } = api['3.0']

/** Whose phone is logging in, on both pages. A refused attempt resets the hosts and what is stored, but not this. */
let account: Account = { workspace: '2.0' }

/** Login before any workspace is open. */
export function useOutside(): LoginRoad {
  // An answer that comes after the page has gone must not begin a session.
  const signal = useLeaving()
  const toast = useToast()

  function send<Data>(endpoint: Endpoint<Data>, params?: object) {
    moveToHosts(account)
    return clients['3.0'].send(endpoint, params, { signal })
  }

  async function enter({ data }: { data: LoginResult }) {
    await beginSession(data, account)
    events.emit('loginSuccess')
    return data
  }

  return {
    async lookUp(phone) {
      // Only the platform's own host knows all accounts, and only "2.0" always asks it.
      const { data } = await clients['2.0'].send(user.version, { account: phone })
      account =
        data?.version === '3.0'
          ? { workspace: '3.0', host: data.domain, supportHost: data.supportDomain }
          : { workspace: '2.0' }
      moveToHosts(account)
      rememberAccount(account).catch((error) => console.warn('The workspace is not stored:', error))
    },
    requestCode: (phone) => send(auth.code, { phone }),
    loginByPassword: async (phone, password) =>
      enter(await send(user.passwordLogin, { account: phone, pwd: password, rememberMe: false })),
    loginByCode: async (phone, code) => enter(await send(auth.legal, { code, phone })),
    async follow(result) {
      // Not awaited: the workspace has taken the page's place.
      Promise.all([completeUser('3.0', result), clients['3.0'].send(assetsFile.index)]).catch((failure) =>
        toast(reasonOf(failure), LONG),
      )
    },
  }
}
