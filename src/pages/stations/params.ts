import type { MaintainanceStationsParams } from './MaintainanceStations/MaintainanceStations'
import type { SingleStationInfoParams } from './SingleStationInfo/SingleStationInfo'
import type { StationDetailParams } from './StationDetail/tabs'
import type { StationsPageParams } from './StationsPage/StationsPage'
import type { SeriesParams } from './series/series'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      MaintainanceStations: MaintainanceStationsParams | undefined
      SingleStationInfo: SingleStationInfoParams
      series: SeriesParams
      StationDetail: StationDetailParams | undefined
      StationsPage: StationsPageParams | undefined
    }
  }
}
