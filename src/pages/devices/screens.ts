import type { ScreenEntry, ScreenTable } from '@/components/page/screenTable'

/** One screen under three names, so that a converter or a battery opens above its cabinet. */
const storageDevice: ScreenEntry = {
  load: () => import('./EnergyStoreDeviceDetail/EnergyStoreDeviceDetail'),
  subject: ['id'],
}

const screens = {
  Monitor: { load: () => import('./Monitor/Monitor'), subject: ['stationId', 'systemId'] },
  DeviceList: { load: () => import('./DeviceList/DeviceList'), subject: ['stationId'] },
  deviceListNew: { load: () => import('./DeviceList/DeviceList'), subject: ['stationId'] },
  DeviceDetail: { load: () => import('./DeviceDetail/DeviceDetail'), subject: ['code'] },
  FaultDetail: {
    load: {
      '3.0': () => import('./FaultDetail/FaultDetail'),
      '2.0': () => import('@v2/pages/devices/FaultDetail/FaultDetail'),
    },
    subject: ['stationId', 'systemId'],
  },
  SeriesInfo: { load: () => import('./SeriesInfo/SeriesInfo'), subject: ['inverterId'], isForm: true },
  EnergyStoreDeviceDetail: storageDevice,
  PCSDeviceDetail: storageDevice,
  BMSDeviceDetail: storageDevice,
  InverterControlPage: {
    load: () => import('./InverterControlPage/InverterControlPage'),
    subject: ['stationId'],
  },
} satisfies ScreenTable
export default screens
