import { noSwipeBack, type ScreenTable } from '@/components/page/screenTable'

const screens = {
  StationBuild: { load: () => import('./StationBuild/StationBuild') },
  StationBuildCycle: { load: () => import('./StationBuildCycle/StationBuildCycle'), options: noSwipeBack },
  DeviceScan: { load: () => import('./DeviceScan/DeviceScan'), options: noSwipeBack },
  ScanContent: { load: () => import('./ScanContent/ScanContent') },
  MeterConfigure: { load: () => import('./MeterConfigure/MeterConfigure'), subject: ['id'] },
  MeterData: { load: () => import('./MeterData/MeterData'), subject: ['id'] },
  MeterRead: { load: () => import('./MeterRead/MeterRead') },
} satisfies ScreenTable
export default screens
