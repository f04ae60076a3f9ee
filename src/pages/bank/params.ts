import type { BankProjectDetailParams } from './BankProjectDetail/BankProjectDetail'
import type { BankProjectListParams } from './BankProjectList/BankProjectList'
import type { CreditReviewParams } from './CreditReview/CreditReview'
import type { LimitApprovalParams } from './LimitApproval/LimitApproval'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      BankProjectDetail: BankProjectDetailParams
      BankProjectList: BankProjectListParams
      CreditReview: CreditReviewParams
      LimitApproval: LimitApprovalParams
    }
  }
}
