import dayjs from 'dayjs'
import { BILL_STATUS_ENUM, type BillStatus, statusList, userStatusList } from './statuses'

const { NOT_APPROVED, INVESTOR_NOT_APPROVED, USER_NOT_APPROVED } = BILL_STATUS_ENUM

/** What is chosen, at most one value each. What the platform is asked for and which tile is lit follow from it. */
export interface BillFilter {
  status?: BillStatus
  /** Who is to confirm: a closer choice among the bills that wait for either party. */
  confirm?: BillStatus
  settlementType?: 'pvConsumption' | 'storageAllocation'
  /** In months, up to the last one that is over. */
  billCycle?: number
}

type FilterKey = keyof BillFilter
type FilterValue = BillFilter[FilterKey]

const confirmList = [
  { label: '资方', value: INVESTOR_NOT_APPROVED },
  { label: '客户', value: USER_NOT_APPROVED },
]

const settlementType = [
  { label: '光伏消纳', value: 'pvConsumption' },
  { label: '储能分润', value: 'storageAllocation' },
] as const

const billCycle = [
  { label: '近1个月', value: 1 },
  { label: '近3个月', value: 3 },
  { label: '近6个月', value: 6 },
  { label: '近1年', value: 12 },
]

interface FilterSection {
  key: FilterKey
  label: string
  list: readonly { label: string; value: FilterValue }[]
}

/** From what can be chosen now. Only an investor tells apart who is to confirm. */
export const sectionsFor = ({ status }: BillFilter, isCapital: boolean): FilterSection[] => [
  { key: 'status', label: '状态', list: isCapital ? statusList : userStatusList },
  ...(status === NOT_APPROVED ? [{ key: 'confirm' as const, label: '待确认方', list: confirmList }] : []),
  { key: 'settlementType', label: '结算类型', list: settlementType },
  { key: 'billCycle', label: '账单周期', list: billCycle },
]

/** Chooses a value, or gives it up if it was chosen. Another status begins without a party. */
export const toggle = (filter: BillFilter, key: FilterKey, value: FilterValue): BillFilter => ({
  ...filter,
  ...(key === 'status' && { confirm: undefined }),
  [key]: filter[key] === value ? undefined : value,
})

export const countChosen = (filter: BillFilter) => Object.values(filter).filter((value) => value !== undefined).length

export const selectedStatus = ({ status, confirm }: BillFilter) => confirm ?? status

const monthAgo = (count: number) => dayjs().startOf('month').subtract(count, 'month').format('YYYY-MM')

/** What the platform is asked for. */
export function queryOf(filter: BillFilter) {
  const status = selectedStatus(filter)
  return {
    ...(status && { status: [status] }),
    ...(filter.settlementType && { settlementMode: filter.settlementType }),
    ...(filter.billCycle && { beginTime: monthAgo(filter.billCycle), endTime: monthAgo(1) }),
  }
}
