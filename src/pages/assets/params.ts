import type { AssetContractParams } from './AssetContract/AssetContract'
import type { AssetDetailParams } from './AssetDetail/AssetDetail'
import type { ElectrovalenceParams } from './Electrovalence/Electrovalence'
import type { MonthBillParams } from './MonthBill/MonthBill'
import type { StationLedgerParams } from './StationLedger/StationLedger'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      AssetContract: AssetContractParams | undefined
      Electrovalence: ElectrovalenceParams | undefined
      MonthBill: MonthBillParams
      StationLedger: StationLedgerParams
      AssetDetail: AssetDetailParams
    }
  }
}
