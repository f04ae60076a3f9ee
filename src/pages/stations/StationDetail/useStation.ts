import { useMemo } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useConvert } from '@/hooks/useConvert'
import { useLoad } from '@/hooks/useLoad'
import { useStationRights } from '@/hooks/useStationRights'
import { UPLOAD } from '@/services/uploadFiles'
import { useApi } from '@/services/useApi'
import { type RequestState, useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'
import { tagsOf } from './stationTags'
import type { StationHead } from './tabs'
import { type StationPicture, useStationPicture } from './useStationPicture'

export interface StationLoad {
  /** Missing until it is known what the user may see of it. */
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
