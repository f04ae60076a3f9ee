import type { MaintainanceStationsParams } from './MaintainanceStations/MaintainanceStations'
import type { StationDetailParams } from './StationDetail/tabs'
import type { StationsPageParams } from './StationsPage/StationsPage'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      MaintainanceStations: MaintainanceStationsParams | undefined
      StationDetail: StationDetailParams | undefined
      StationsPage: StationsPageParams | undefined
    }
  }
}
