import { useMemo } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useConvert } from '@/hooks/useConvert'
import { useLoad } from '@/hooks/useLoad'
import { basicTagsOf } from '@/pages/stations/StationDetail/stationTags'
import type { StationHead } from '@/pages/stations/StationDetail/tabs'
import type { StationLoad } from '@/pages/stations/StationDetail/useStation'
import { useStationPicture } from '@/pages/stations/StationDetail/useStationPicture'
import { UPLOAD } from '@/services/uploadFiles'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { troubleOf } from './troubleOf'

const capacity = ['PowerCapacity']

/** The head of a station in "2.0", where several services each tell a part of it. */
export function useBasicStation(stationId: string): StationLoad {
  const { assetsList, singleStationInfo, tabHome, stationDetail, efficiency, appVersion } = useApi()
  const { powerConvert } = useConvert()
  const toast = useToast()
  const tell = (reason: string) => toast(reason, SHORT)

  const [request, load] = useLoad(singleStationInfo.basic, { id: stationId }, tell)
  const [asset, loadAsset] = useLoad(assetsList.info, { id: stationId, attributeCodes: capacity }, tell)
  const [priority, loadPriority] = useLoad(tabHome.stationPriority, { id: stationId }, tell)
  const [status, loadStatus] = useLoad(stationDetail.status, { stationId }, tell)
  const [environment, loadEnvironment] = useLoad(efficiency.status, { stationId })
  const [, upload] = useRequest(appVersion.uploadBg)
  const picture = useStationPicture(appVersion.getBackground, { id: stationId }, (form) =>
    upload({ id: stationId, form }, UPLOAD),
  )

  const running = status.data?.data
  const ready = asset.data?.data?.ready
  const identity = priority.data?.data?.tenantIdentity
  const takesPicture = priority.data !== undefined && identity !== 'shared'
  const environmentStatus = environment.data?.data?.status
  const station = useMemo((): StationHead => {
    const basic = request.data?.data ?? {}
    return {
      id: stationId,
      name: basic.alias,
      weather: basic.weatherIcon,
      tags: basicTagsOf(basic, powerConvert, running?.statusOfConstruction),
      environmentStatus,
      systems: [],
      takesPicture,
      identity,
      running,
      isCommissioning: ready === false || ready === null,
      trouble: running?.stationStatus === 'abnormal' ? troubleOf(basic.stationAbnormalTypeList) : undefined,
    }
  }, [request.data, stationId, powerConvert, running, environmentStatus, takesPicture, identity, ready])

  return {
    station,
    request,
    picture,
    load() {
      for (const reload of [loadAsset, loadPriority, loadStatus, loadEnvironment, picture.load]) void reload()
      return load()
    },
  }
}
