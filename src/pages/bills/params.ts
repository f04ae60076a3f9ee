import type { AccountBillDetailParams } from './AccountBillDetail/AccountBillDetail'
import type { SettlementBillDetailsParams } from './SettlementBillDetails/SettlementBillDetails'
import type { StoreBillDetailParams } from './StoreBillDetail/StoreBillDetail'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      AccountBillDetail: AccountBillDetailParams
      SettlementBillDetails: SettlementBillDetailsParams
      StoreBillDetail: StoreBillDetailParams
    }
  }
}
