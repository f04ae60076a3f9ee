import type { BankProjectListParams } from './BankProjectList/BankProjectList'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      BankProjectList: BankProjectListParams
    }
  }
}
