import type { CalculationResultParams } from './CalculationResult/CalculationResult'
import type { PvCalculationCreateAndEditParams } from './PvCalculationCreateAndEdit/PvCalculationCreateAndEdit'
import type { PvCalculationProjectInfoParams } from './PvCalculationProjectInfo/PvCalculationProjectInfo'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      CalculationResult: CalculationResultParams
      PvCalculationCreateAndEdit: PvCalculationCreateAndEditParams
      PvCalculationProjectInfo: PvCalculationProjectInfoParams
    }
  }
}
