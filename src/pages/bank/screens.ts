import { noSwipeBack, type ScreenTable } from '@/components/page/screenTable'

const screens = {
  BankProjectList: { load: () => import('./BankProjectList/BankProjectList') },
  BankProjectDetail: {
    load: () => import('./BankProjectDetail/BankProjectDetail'),
    subject: ['id'],
    options: noSwipeBack,
  },
  CreditReview: { load: () => import('./CreditReview/CreditReview'), subject: ['id'] },
  LimitApproval: {
    load: () => import('./LimitApproval/LimitApproval'),
    subject: ['id'],
    options: noSwipeBack,
  },
} satisfies ScreenTable
export default screens
