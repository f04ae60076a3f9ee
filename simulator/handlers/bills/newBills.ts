import { groups } from '@/services/endpoints/groups'
import type { NewBillRecord } from '@/services/endpoints/newBills.records'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { type Bill, billStages, isPvBill } from '../../world/bills'
import { dateText, dayOf, monthText } from '../../world/clock'
import { amountOf, lateFeeOf } from '../../world/statements'
import type { World } from '../../world/world'

const { newBills } = groups['3.0']

const modeOf = (bill: Bill) => (isPvBill(bill) ? 'pvConsumption' : 'storageAllocation')
const statusOf = ({ stage }: Bill) => billStages[stage].appStatus

/** Those that wait for anybody's confirmation have a status that begins with this. */
const UNCONFIRMED = 'not_approved'

const hasStatus = (bill: Bill, status: string) =>
  status === UNCONFIRMED ? statusOf(bill).startsWith(status) : statusOf(bill) === status

/** The bills of some months and of one kind, or of all. */
function billsAskedFor({ world, stations, text }: Call) {
  const [mode, first, last] = [text('settlementMode'), text('beginTime'), text('endTime')]
  return world.bills.lately(stations).filter((bill) => {
    const month = monthText(dayOf(bill.month.from))
    return (!mode || modeOf(bill) === mode) && (!first || month >= first) && (!last || month <= last)
  })
}

function recordOf(bill: Bill, { energy, clock }: World): NewBillRecord {
  const { id, system, month, stage } = bill
  const amount = amountOf(energy, bill)
  return {
    id: `b${id}`,
    settlementId: id,
    billType: isPvBill(bill) ? 'PV_CONSUMPTION' : 'STORAGE_ALLOCATION',
    appStatus: statusOf(bill),
    projectName: system.station.name,
    stationName: system.name,
    userTenantName: system.station.owner,
    totalPayAmount: amount,
    beginDate: dateText(dayOf(month.from)),
    endDate: dateText(dayOf(month.to) - 1),
    ...(stage === 'overdue' && {
      lateFeeFullReliefFlag: false,
      lateFeeAmount: lateFeeOf(amount, month, clock.now()),
    }),
  }
}

serve(newBills.index, (call) => {
  const [statuses, keyword] = [call.list('status').map(String), call.text('keyword')]
  const bills = billsAskedFor(call)
    .filter((bill) => statuses.length === 0 || statuses.some((status) => hasStatus(bill, status)))
    .filter(({ system: { name, station } }) => [name, station.name, station.owner].some((one) => one.includes(keyword)))
  return { dataList: bills.map((bill) => recordOf(bill, call.world)), total: bills.length }
})

serve(newBills.statusOverview, (call) => {
  const bills = billsAskedFor(call)
  const count = (status: string) => bills.filter((bill) => hasStatus(bill, status)).length
  return {
    toBeConfirmedCount: count(UNCONFIRMED),
    toBeConfirmedCountByInvestor: count('not_approved_investor'),
    toBeConfirmedCountByUser: count('not_approved_user'),
    pendingPaymentCount: count('pending_payment'),
    overdueCount: count('overdue_payment'),
    receivedPaymentCount: count('received_payment'),
  }
})
