import { useLayoutEffect, useMemo } from 'react'
import { useDispatch } from 'react-redux'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useConvert } from '@/hooks/useConvert'
import { useLoad } from '@/hooks/useLoad'
import type { PermissionEntry } from '@/services/endpoints/account.records'
import { UPLOAD } from '@/services/uploadFiles'
import { useApi } from '@/services/useApi'
import { type RequestState, useRequest } from '@/services/useRequest'
import { updateStationPermissionList } from '@/store/actions'
import { entriesOf } from '@/utils/entriesOf'
import { tagsOf } from './stationTags'
import type { StationHead } from './tabs'
import { type StationPicture, useStationPicture } from './useStationPicture'

export interface StationLoad {
  /** Missing until it has been loaded once. */
  station?: StationHead
  request: RequestState<unknown>
  picture: StationPicture
  /** Loads all of it anew, and answers whether the head came. */
  load: () => Promise<boolean>
}

/** The head of a station in "3.0", with which the user's rights at the station come. */
export function useStation(stationId: string): StationLoad {
  const { stationHome, efficiency } = useApi()
  const { powerConvert } = useConvert()
  const toast = useToast()
  const [request, load] = useLoad(stationHome.basic, { stationId }, (reason) => toast(reason, SHORT))
  const [environment, loadEnvironment] = useLoad(efficiency.status, { stationId })
  const [, upload] = useRequest(stationHome.uploadBg)
  const picture = useStationPicture(stationHome.getBackground, { stationId }, (form) => {
    form.append('stationId', stationId)
    return upload(form, UPLOAD)
  })
  useStationRights(request.data?.data?.permissions)

  const environmentStatus = environment.data?.data?.status
  const station = useMemo((): StationHead | undefined => {
    if (!request.data) return undefined
    const main = request.data.data ?? {}
    return {
      id: stationId,
      name: main.stationName,
      weather: main.stationWeatherIcon,
      tags: tagsOf(main, powerConvert),
      environmentStatus,
      systems: entriesOf(main.systemList),
      takesPicture: true,
    }
  }, [request.data, stationId, powerConvert, environmentStatus])

  return {
    station,
    request,
    picture,
    load() {
      void loadEnvironment()
      void picture.load()
      return load()
    },
  }
}

/** They are for everything that is drawn of the station, and go with it. */
function useStationRights(permissions?: PermissionEntry[]) {
  const dispatch = useDispatch()
  useLayoutEffect(() => {
    dispatch(updateStationPermissionList(entriesOf(permissions)))
    return () => void dispatch(updateStationPermissionList([]))
  }, [dispatch, permissions])
}
