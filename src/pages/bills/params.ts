import type { AccountBillDetailParams } from './AccountBillDetail/AccountBillDetail'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      AccountBillDetail: AccountBillDetailParams
    }
  }
}
