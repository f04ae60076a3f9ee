import { noSwipeBack, type ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  StationBuild: { load: () => import('./StationBuild/StationBuild') },
  StationBuildCycle: { load: () => import('./StationBuildCycle/StationBuildCycle'), options: noSwipeBack },
  DeviceScan: { options: noSwipeBack },
  ScanContent: {},
  MeterConfigure: { subject: ['id'] },
  MeterData: { subject: ['id'] },
  MeterRead: {},
}
export default screens
