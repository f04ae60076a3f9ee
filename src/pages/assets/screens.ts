import { ownHeader, type ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  AssetContract: {},
  Electrovalence: { subject: ['stationId', 'systemId'] },
  AssetsList: {},
  StationInfo: { subject: ['stationId'] },
  AssetDetail: { subject: ['stationId'] },
  MonthBill: { load: () => import('./MonthBill/MonthBill'), subject: ['stationId'] },
  AprTool: {},
  PfImproveCalculate: {},
  AssetLedger: { load: () => import('./AssetLedger/AssetLedger'), options: ownHeader },
  StationLedger: { options: ownHeader, subject: ['stationId'] },
}
export default screens
