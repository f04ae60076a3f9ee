import type { CalculationResultParams } from './CalculationResult/CalculationResult'
import type { PvCalculationProjectInfoParams } from './PvCalculationProjectInfo/PvCalculationProjectInfo'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      CalculationResult: CalculationResultParams
      PvCalculationProjectInfo: PvCalculationProjectInfoParams
    }
  }
}
