import { useLayoutEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { PermissionEntry } from '@/services/endpoints/account.records'
import { entriesOf } from '@/utils/entriesOf'
import { updateStationPermissionList } from './actions'

/** What a user may see of a station, for everything that is drawn of it. The rights go with the page that brings them. */
export function useStationRights(permissions?: PermissionEntry[]) {
  const dispatch = useDispatch()
  useLayoutEffect(() => {
    dispatch(updateStationPermissionList(entriesOf(permissions)))
    return () => void dispatch(updateStationPermissionList([]))
  }, [dispatch, permissions])
}
