import type { BankProjectDetailParams } from './BankProjectDetail/BankProjectDetail'
import type { BankProjectListParams } from './BankProjectList/BankProjectList'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      BankProjectDetail: BankProjectDetailParams
      BankProjectList: BankProjectListParams
    }
  }
}
