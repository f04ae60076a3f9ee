import { groups } from '@/services/endpoints/groups'
import type { NewBillRecord } from '@/services/endpoints/newBills.records'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { type Bill, type BillStage, billStages, isPvBill } from '../../world/bills'
import { dateText, dayOf, monthText } from '../../world/clock'
import { amountOf, lateFeeOf } from '../../world/statements'

const { newBills } = groups['3.0']

const modeOf = (bill: Bill) => (isPvBill(bill) ? 'pvConsumption' : 'storageAllocation')

/** Who maintains stations looks among the bills "of the user" for those that he is to confirm, not the site. */
const forMaintainer: Partial<Record<BillStage, BillStage>> = { maintainer: 'customer', customer: 'maintainer' }

const statusOf = ({ stage }: Bill, { account }: Call) =>
  billStages[(account.interest === 'maintainer' && forMaintainer[stage]) || stage].appStatus

/** Those that wait for anybody's confirmation have a status that begins with this. */
const UNCONFIRMED = 'not_approved'

const hasStatus = (bill: Bill, status: string, call: Call) =>
  status === UNCONFIRMED ? statusOf(bill, call).startsWith(status) : statusOf(bill, call) === status

/** The bills of some months and of one kind, or of all. */
function billsAskedFor({ world, stations, text }: Call) {
  const [mode, first, last] = [text('settlementMode'), text('beginTime'), text('endTime')]
  return world.bills.lately(stations).filter((bill) => {
    const month = monthText(dayOf(bill.month.from))
    return (!mode || modeOf(bill) === mode) && (!first || month >= first) && (!last || month <= last)
  })
}

function recordOf(bill: Bill, call: Call): NewBillRecord {
  const { energy, clock } = call.world
  const { id, system, month, stage } = bill
  const amount = amountOf(energy, bill)
  return {
    id: `b${id}`,
    settlementId: id,
    billType: isPvBill(bill) ? 'PV_CONSUMPTION' : 'STORAGE_ALLOCATION',
    appStatus: statusOf(bill, call),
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
    .filter((bill) => statuses.length === 0 || statuses.some((status) => hasStatus(bill, status, call)))
    .filter(({ system: { name, station } }) => [name, station.name, station.owner].some((one) => one.includes(keyword)))
  return { dataList: bills.map((bill) => recordOf(bill, call)), total: bills.length }
})

serve(newBills.statusOverview, (call) => {
  const bills = billsAskedFor(call)
  const count = (status: string) => bills.filter((bill) => hasStatus(bill, status, call)).length
  return {
    toBeConfirmedCount: count(UNCONFIRMED),
    toBeConfirmedCountByInvestor: count('not_approved_investor'),
    toBeConfirmedCountByUser: count('not_approved_user'),
    pendingPaymentCount: count('pending_payment'),
    overdueCount: count('overdue_payment'),
    receivedPaymentCount: count('received_payment'),
  }
})
