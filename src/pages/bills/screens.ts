import type { ScreenTable } from '@/components/page/screenTable'

const screens = {
  ElectricityBill: { load: () => import('./ElectricityBill/ElectricityBill') },
  StoreBillDetail: { load: () => import('./StoreBillDetail/StoreBillDetail'), subject: ['id'] },
  SettlementBill: { load: () => import('./SettlementBill/SettlementBill') },
  SettlementBillDetails: { load: () => import('./SettlementBillDetails/SettlementBillDetails') },
  HistoricalBills: { load: () => import('./HistoricalBills/HistoricalBills') },
  AccountBill: { load: () => import('./AccountBill/AccountBill') },
  AccountBillDetail: { load: () => import('./AccountBillDetail/AccountBillDetail'), subject: ['id'] },
} satisfies ScreenTable
export default screens
