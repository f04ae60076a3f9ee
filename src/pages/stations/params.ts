import type { StationDetailParams } from './StationDetail/tabs'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      StationDetail: StationDetailParams | undefined
    }
  }
}
