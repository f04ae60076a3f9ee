import { noSwipeBack, type ScreenTable } from '@/components/page/screenTable'

const screens = {
  projectAgent: { load: () => import('./projectAgent/projectAgent'), subject: ['stationId'] },
  fileUpLoad: {
    load: () => import('./fileUpLoad/fileUpLoad'),
    subject: ['stationId', 'id'],
    options: noSwipeBack,
    isForm: true,
  },
  ProjProgress: { load: () => import('./ProjProgress/ProjProgress'), subject: ['stationId'] },
  ProjectSchedule: {
    load: () => import('./ProjectSchedule/ProjectSchedule'),
    subject: ['stationId'],
    isForm: true,
  },
  ContractManager: { load: () => import('./ContractManager/ContractManager') },
  ContractEdit: { load: () => import('./ContractEdit/ContractEdit'), subject: ['id'], isForm: true },
  AddressSearch: { load: () => import('./AddressSearch/AddressSearch') },
  CitySearch: { load: () => import('./CitySearch/CitySearch') },
  TenantCreate: { load: () => import('./TenantCreate/TenantCreate') },
  AddUser: { load: () => import('./AddUser/AddUser'), isForm: true },
} satisfies ScreenTable
export default screens
