import { noSwipeBack, type ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  BankProjectList: { load: () => import('./BankProjectList/BankProjectList') },
  BankProjectDetail: {
    load: () => import('./BankProjectDetail/BankProjectDetail'),
    subject: ['id'],
    options: noSwipeBack,
  },
  CreditReview: { subject: ['id'] },
  LimitApproval: { subject: ['id'] },
}
export default screens
