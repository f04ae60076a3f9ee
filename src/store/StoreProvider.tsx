import { type ReactNode, useMemo } from 'react'
import { Provider, useSelector } from 'react-redux'
import { useWorkspace } from '@/workspace/useWorkspace'
import { PermissionContext } from './checkPermission'
import { type StoreState, stores } from './stores'

function Permissions({ children }: { children: ReactNode }) {
  const { replacesEmptyPermissions } = useWorkspace().client
  const list = useSelector((state: StoreState) => state.permission)
  const own = useMemo(() => ({ list, replacesEmpty: replacesEmptyPermissions }), [list, replacesEmptyPermissions])
  return <PermissionContext value={own}>{children}</PermissionContext>
}

/** The state of the workspace around it, for `useSelector`, `useDispatch` and `checkPermission`. */
export function StoreProvider({ children }: { children: ReactNode }) {
  return (
    <Provider store={stores[useWorkspace().id]}>
      <Permissions>{children}</Permissions>
    </Provider>
  )
}
