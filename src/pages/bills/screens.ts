import type { ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  ElectricityBill: {},
  StoreBillDetail: { subject: ['id'] },
  SettlementBill: {},
  SettlementBillDetails: {},
  HistoricalBills: {},
  AccountBill: {},
  AccountBillDetail: { load: () => import('./AccountBillDetail/AccountBillDetail'), subject: ['id'] },
}
export default screens
