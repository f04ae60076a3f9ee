import type { MonthBillParams } from './MonthBill/MonthBill'
import type { StationLedgerParams } from './StationLedger/StationLedger'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      MonthBill: MonthBillParams
      StationLedger: StationLedgerParams
    }
  }
}
