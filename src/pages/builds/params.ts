import type { ScanHandoff } from './entry/scanHandoff'
import type { StationBuildParams } from './StationBuild/StationBuild'
import type { StationBuildCycleParams } from './StationBuildCycle/StationBuildCycle'

/** Opened for an entered meter or data collector, and answered to the opener's `actionCode`. */
interface MeterPageParams {
  stationId: string | number
  id: string | number
  actionCode?: number
}

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      StationBuild: StationBuildParams | undefined
      StationBuildCycle: StationBuildCycleParams
      DeviceScan: ScanHandoff
      ScanContent: ScanHandoff
      MeterConfigure: MeterPageParams & { templateCode?: string }
      MeterData: MeterPageParams
    }
  }
}
