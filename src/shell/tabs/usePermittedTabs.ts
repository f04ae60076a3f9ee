import { useEffect, useState } from 'react'
import { LONG, useToast } from '@/components/dialog/useToast'
import type { PermissionEntry, PermissionSet } from '@/services/endpoints/account.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { updateAllPermissions, updatePermissionList } from '@/store/actions'
import { permissionListOf } from '@/store/productApps'
import { stores } from '@/store/stores'
import { reasonOf } from '@/utils/failures'
import type { TabSpec } from '@/workspace/tabs'
import { useWorkspace } from '@/workspace/useWorkspace'
import { permittedTabs } from './permittedTabs'

/** One list for each product app, or a single one where there are none. */
type Permissions = Partial<PermissionSet> & { dataList?: PermissionEntry[] }

/** Loads the user's permissions into the store and answers with the tabs that they open, as soon as they are known. */
export function usePermittedTabs() {
  const { id, tabs: rules } = useWorkspace()
  const [, load] = useRequest(useApi().user.permissions)
  const toast = useToast()
  const [tabs, setTabs] = useState<readonly TabSpec[]>()

  useEffect(() => {
    const store = stores[id]
    // An answer that comes after the session has ended must not give its permissions to the next user.
    let left = false

    const open = (permissions?: PermissionEntry[]) => {
      store.dispatch(updatePermissionList(permissions ?? []))
      setTabs(permittedTabs(rules, permissions))
    }

    const receive = (data: Permissions) => {
      const productApps = store.getState().tavioKestleVersion
      if (productApps) store.dispatch(updateAllPermissions(data as PermissionSet))
      open((productApps ? data[permissionListOf[productApps.current]] : data.dataList) ?? [])
    }

    load().then(
      ({ data }) => {
        if (!left) receive(data ?? {})
      },
      (error) => {
        if (left) return
        if (rules.toastsPermissionFailure) toast(reasonOf(error), LONG)
        else console.log('获取权限失败', error)
        open()
      },
    )

    return () => {
      left = true
    }
  }, [id, rules, load, toast])

  return tabs
}
