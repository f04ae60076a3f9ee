import type { StationDetailParams } from './StationDetail/tabs'
import type { StationsPageParams } from './StationsPage/StationsPage'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      StationDetail: StationDetailParams | undefined
      StationsPage: StationsPageParams | undefined
    }
  }
}
