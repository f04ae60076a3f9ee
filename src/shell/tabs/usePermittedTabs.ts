import { useEffect, useRef, useState } from 'react'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useOnReturnToApp } from '@/hooks/useOnReturnToApp'
import type { PermissionEntry, PermissionSet } from '@/services/endpoints/account.records'
import { rememberPermissions } from '@/services/session'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { updateAllPermissions, updatePermissionList } from '@/store/actions'
import { appStorage } from '@/store/appStorage'
import { permissionListOf } from '@/store/productApps'
import { stores } from '@/store/stores'
import { PERMISSION_LIST } from '@/utils/constants'
import { isUnanswered, reasonOf } from '@/utils/failures'
import type { TabSpec } from '@/workspace/tabs'
import { useWorkspace } from '@/workspace/useWorkspace'
import { takePermissions } from '../launch/permissionsAhead'
import { permittedTabs } from './permittedTabs'

/** One list for each product app, or a single one where there are none. */
type Permissions = Partial<PermissionSet> & { dataList?: PermissionEntry[] }

/** Milliseconds until the platform is asked again, which may just have been busy: no button on the screen would do it. */
const PAUSE = 5000

/** Loads the user's permissions into the store and answers with the tabs that they open, as soon as they are known. */
export function usePermittedTabs() {
  const { id, tabs: rules } = useWorkspace()
  const [, load] = useRequest(useApi().user.permissions)
  const toast = useToast()
  const [tabs, setTabs] = useState<readonly TabSpec[]>()
  /** Already told, and reckoned with in the tabs. */
  const failure = useRef<unknown>(undefined)
  /** In a row. */
  const refusals = useRef(0)
  const [round, setRound] = useState(0)

  useEffect(() => {
    const store = stores[id]
    // An answer that comes after the session has ended must not give its permissions to the next user.
    let left = false
    let timer: ReturnType<typeof setTimeout> | undefined

    const open = (permissions?: PermissionEntry[]) => {
      store.dispatch(updatePermissionList(permissions ?? []))
      setTabs(permittedTabs(rules, permissions))
    }

    const receive = (data: Permissions) => {
      const productApps = store.getState().tavioKestleVersion
      if (productApps) store.dispatch(updateAllPermissions(data as PermissionSet))
      open((productApps ? data[permissionListOf[productApps.current]] : data.dataList) ?? [])
    }

    const ask = async () => {
      try {
        const { data } = await (takePermissions(store.getState().accessToken) ?? load())
        if (left) return
        failure.current = undefined
        receive(data ?? {})
        rememberPermissions(store.getState().accessToken, data ?? {}).catch((error) =>
          console.warn('The permissions are not stored:', error),
        )
      } catch (error) {
        if (left) return
        const unanswered = isUnanswered(error)
        refusals.current = unanswered ? 0 : refusals.current + 1
        // A refusal that lasts is asked about less and less often.
        timer = setTimeout(() => setRound(round + 1), PAUSE * (refusals.current || 1))
        if (failure.current && (unanswered || error === failure.current)) return
        if (rules.toastsPermissionFailure) toast(reasonOf(error), LONG)
        else console.log('获取权限失败', error)
        // Only the platform itself takes rights away: until it answers, those of the last start count.
        const known = unanswered
          ? await appStorage.load<Permissions>({ key: PERMISSION_LIST }).catch(() => undefined)
          : undefined
        if (left) return
        if (known) receive(known)
        else open()
        failure.current = error
      }
    }
    void ask()

    return () => {
      left = true
      clearTimeout(timer)
    }
  }, [id, rules, load, toast, round])

  useOnReturnToApp(() => {
    // Whoever has but one tab may have been given a role meanwhile.
    if (failure.current || tabs?.length === 1) setRound(round + 1)
  })
  return tabs
}
