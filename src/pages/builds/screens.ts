import { noSwipeBack, type ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  StationBuild: {},
  StationBuildCycle: { subject: ['id'], options: noSwipeBack },
  DeviceScan: { options: noSwipeBack },
  ScanContent: {},
  MeterConfigure: { subject: ['id'] },
  MeterData: { subject: ['id'] },
  MeterRead: {},
}
export default screens
