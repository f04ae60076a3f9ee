import { ownHeader, type ScreenTable } from '@/components/page/screenTable'

const screens = {
  AssetContract: { load: () => import('./AssetContract/AssetContract'), options: ownHeader },
  Electrovalence: { load: () => import('./Electrovalence/Electrovalence'), subject: ['stationId', 'systemId'] },
  AssetsList: { load: () => import('./AssetsList/AssetsList') },
  StationInfo: { load: () => import('./StationInfo/StationInfo') },
  AssetDetail: { load: () => import('./AssetDetail/AssetDetail'), subject: ['id'] },
  MonthBill: { load: () => import('./MonthBill/MonthBill'), subject: ['stationId'] },
  AprTool: {
    load: {
      '3.0': () => import('./AprTool/AprTool'),
      '2.0': () => import('@v2/pages/assets/AprTool/AprTool'),
    },
  },
  PfImproveCalculate: { load: () => import('./PfImproveCalculate/PfImproveCalculate'), isForm: true },
  AssetLedger: { load: () => import('./AssetLedger/AssetLedger') },
  StationLedger: {
    load: {
      '3.0': () => import('./StationLedger/StationLedger'),
      '2.0': () => import('@v2/pages/assets/StationLedger/StationLedger'),
    },
    subject: ['stationId'],
  },
} satisfies ScreenTable
export default screens
