import { ownHeader, type ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  StationsPage: {},
  StationDetail: { subject: ['stationId'] },
  OverviewProgress: {},
  OverviewStations: {},
  StationMapPage: { options: ownHeader },
  nearlyGrid: { options: ownHeader },
  StationList: {},
  SingleStationInfo: { subject: ['id', 'stationId', 'systemId'] },
  series: { subject: ['id'] },
  MaintainanceStations: {},
}
export default screens
