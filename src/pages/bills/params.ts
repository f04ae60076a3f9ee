import type { AccountBillDetailParams } from './AccountBillDetail/AccountBillDetail'
import type { SettlementBillDetailsParams } from './SettlementBillDetails/SettlementBillDetails'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      AccountBillDetail: AccountBillDetailParams
      SettlementBillDetails: SettlementBillDetailsParams
    }
  }
}
