import { ownHeader, type ScreenTable } from '@/components/page/screenTable'

const screens = {
  StationsPage: { load: { '3.0': () => import('./StationsPage/StationsPage') } },
  StationDetail: {
    load: {
      '3.0': () => import('./StationDetail/StationDetail'),
      '2.0': () => import('@v2/pages/stations/StationDetail/StationDetail'),
    },
    subject: ['stationId'],
  },
  OverviewProgress: { load: () => import('./OverviewProgress/OverviewProgress') },
  OverviewStations: { load: () => import('./OverviewStations/OverviewStations') },
  StationMapPage: { load: () => import('./StationMapPage/StationMapPage'), options: ownHeader },
  nearlyGrid: { load: () => import('./nearlyGrid/nearlyGrid'), options: ownHeader },
  StationList: { load: () => import('./StationList/StationList') },
  SingleStationInfo: {
    load: {
      '3.0': () => import('./SingleStationInfo/SingleStationInfo'),
      '2.0': () => import('@v2/pages/stations/SingleStationInfo/SingleStationInfo'),
    },
    subject: ['id', 'initKey'],
  },
  series: { load: () => import('./series/series'), subject: ['thingId'] },
  MaintainanceStations: {
    load: () => import('./MaintainanceStations/MaintainanceStations'),
    subject: ['type'],
  },
} satisfies ScreenTable
export default screens
