import type { MonthBillParams } from './MonthBill/MonthBill'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      MonthBill: MonthBillParams
      StationLedger: { stationId: string | number }
    }
  }
}
