import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { PermissionEntry } from '@/services/endpoints/account.records'
import { updateStationPermissionList } from '@/store/actions'
import { entriesOf } from '@/utils/entriesOf'

/** What a user may see of a station, for everything that is drawn of it. Of several open stations, the one in front tells. */
export function useStationRights(permissions?: PermissionEntry[]) {
  const dispatch = useDispatch()
  useFocusEffect(
    useCallback(() => {
      dispatch(updateStationPermissionList(entriesOf(permissions)))
    }, [dispatch, permissions]),
  )
  useEffect(() => () => void dispatch(updateStationPermissionList([])), [dispatch])
}
