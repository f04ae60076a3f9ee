import { useState } from 'react'
import { Image, Pressable } from 'react-native'
import pin from '@/assets/img/station-run/pin.png'
import pinned from '@/assets/img/station-run/pinned.png'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useSend } from '@/hooks/useSend'
import type { QuickAccessStation } from '@/services/endpoints/stations.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { checkPermission } from '@/store/checkPermission'
import { touchRoom } from '@/theme'
import { events } from '@/utils/events'
import type { PerWorkspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'

/** What a user needs to choose the stations that he keeps at hand; in "3.0" everybody may. */
const permissions: PerWorkspace<string | undefined> = { '3.0': undefined, '2.0': 'StationList_page_QuickAccess' }

export interface ListedStation extends QuickAccessStation {
  /** Stands in a search over the list. */
  isSearchList?: boolean
}

interface Props {
  station: ListedStation
  onChange: () => void
}

/** Adds a station to those that the user keeps at hand, or takes it away again. */
export function PinButton({ station, onChange }: Props) {
  const { id, isSearchList } = station
  // Known before the list has come anew, and also when it can't.
  const [changed, setChanged] = useState<{ station: ListedStation; isQuickAccess: boolean }>()
  const { isQuickAccess = false } = changed?.station === station ? changed : station
  const { setQuickStation, deleteQucickStations } = useApi().stations
  const [, change] = useRequest(isQuickAccess ? deleteQucickStations : setQuickStation)
  const toast = useToast()
  const underLoading = useUnderLoading()
  const [, press] = useSend(async () => {
    await underLoading(change({ station_id: id }))
    setChanged({ station, isQuickAccess: !isQuickAccess })
    if (isSearchList) events.emit('setRefreshItemsData', { idKey: 'id', id, isQuickAccess: !isQuickAccess })
    onChange()
    toast(isQuickAccess ? '已删除快捷访问' : '已成功添加快捷访问', SHORT)
  })
  const permission = permissions[useWorkspace().id]
  if (permission && !checkPermission(permission)) return null
  return (
    <Pressable
      role="button"
      aria-label={isQuickAccess ? '删除快捷访问' : '添加快捷访问'}
      onPress={press}
      style={touchRoom(12)}
    >
      <Image source={isQuickAccess ? pinned : pin} fadeDuration={0} />
    </Pressable>
  )
}
