import { noSwipeBack, type ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  projectAgent: { subject: ['stationId'] },
  fileUpLoad: { options: noSwipeBack },
  ProjProgress: { subject: ['stationId'] },
  ProjectSchedule: { subject: ['stationId'] },
  ContractManager: {},
  ContractEdit: { subject: ['id'] },
  AddressSearch: {},
  CitySearch: {},
  TenantCreate: {},
  AddUser: {},
}
export default screens
