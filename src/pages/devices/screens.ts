import type { ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  Monitor: { load: () => import('./Monitor/Monitor'), subject: ['stationId', 'systemId'] },
  DeviceList: { load: () => import('./DeviceList/DeviceList'), subject: ['stationId'] },
  deviceListNew: { load: () => import('./DeviceList/DeviceList'), subject: ['stationId'] },
  DeviceDetail: { load: () => import('./DeviceDetail/DeviceDetail'), subject: ['code'] },
  FaultDetail: { subject: ['stationId', 'systemId'] },
  SeriesInfo: { subject: ['code', 'id'] },
  InverterControlPage: { subject: ['stationId'] },
  EnergyStoreDeviceDetail: { subject: ['code', 'id'] },
  PCSDeviceDetail: { subject: ['code', 'id'] },
  BMSDeviceDetail: { subject: ['code', 'id'] },
}
export default screens
