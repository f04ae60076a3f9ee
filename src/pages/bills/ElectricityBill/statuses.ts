import { Colors } from '@/theme/colors'
/** How far a bill has come: its `appStatus`, by which bills are also filtered. */
export const BILL_STATUS_ENUM = {
  /** By either party. */
  NOT_APPROVED: 'not_approved',
  INVESTOR_NOT_APPROVED: 'not_approved_investor',
  USER_NOT_APPROVED: 'not_approved_user',
  PENDING_PAID: 'pending_payment',
  OVERDUE: 'overdue_payment',
  PAID: 'received_payment',
} as const

export type BillStatus = (typeof BILL_STATUS_ENUM)[keyof typeof BILL_STATUS_ENUM]

const { NOT_APPROVED, INVESTOR_NOT_APPROVED, USER_NOT_APPROVED, PENDING_PAID, OVERDUE, PAID } = BILL_STATUS_ENUM

export interface BillStatusOption {
  label: string
  value: BillStatus
  /** Of the count. */
  color: string
  /** Of the tile while it is chosen. */
  bgColor: string
  borderColor: string
}

const optionsWith = (unconfirmed: BillStatus): readonly BillStatusOption[] => [
  {
    label: '待确认',
    value: unconfirmed,
    color: Colors.blue,
    bgColor: 'rgba(84,135,236,0.1)',
    borderColor: Colors.blue,
  },
  { label: '待支付', value: PENDING_PAID, color: '#FFA300', bgColor: 'rgba(255,161,0,0.1)', borderColor: '#FFA700' },
  { label: '已逾期', value: OVERDUE, color: '#FF000B', bgColor: 'rgba(255,0,11,0.06)', borderColor: '#FF000B' },
  { label: '已支付', value: PAID, color: Colors.normalStatus, bgColor: 'rgba(0,188,169,0.1)', borderColor: '#00BCA9' },
]

/** For an investor, … */
export const statusList = optionsWith(NOT_APPROVED)
/** … and for everybody else: only what the site has to confirm. */
export const userStatusList = optionsWith(USER_NOT_APPROVED)

const unconfirmed = { label: '待确认', bgColor: '#3D77EA' }
const unpaid = { label: '待支付', bgColor: Colors.yellow }

/** The pill of a bill. That one is overdue stands beside it. */
export const billListStatusMap: Partial<Record<string, { label: string; bgColor: string }>> = {
  [NOT_APPROVED]: unconfirmed,
  [INVESTOR_NOT_APPROVED]: unconfirmed,
  [USER_NOT_APPROVED]: unconfirmed,
  [PENDING_PAID]: unpaid,
  [OVERDUE]: unpaid,
  [PAID]: { label: '已支付', bgColor: Colors.normalStatus },
}

interface Badge {
  label: string
  isLate?: boolean
}

/** Beside the pill: that a bill is overdue, and for investors who is to confirm it. */
export function badgeOf(appStatus: string | null | undefined, isCapital: boolean): Badge | undefined {
  if (appStatus === OVERDUE) return { label: '逾期', isLate: true }
  if (isCapital && appStatus === INVESTOR_NOT_APPROVED) return { label: '资方' }
  if (isCapital && appStatus === USER_NOT_APPROVED) return { label: '客户' }
  return undefined
}
