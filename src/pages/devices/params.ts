import type { MonitorParams } from './Monitor/Monitor'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      Monitor: MonitorParams
    }
  }
}
