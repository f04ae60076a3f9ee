import type { BillRecord } from '@/services/endpoints/electricityBills.records'
import { groups } from '@/services/endpoints/groups'
import type { QueryOrder } from '@/services/endpoints/paging'
import { round } from '../../http/figures'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { type Bill, billStages, isPvBill, paidAt } from '../../world/bills'
import { dateText, dayOf, timeText } from '../../world/clock'
import { amountOf, lateFeeOf } from '../../world/statements'
import { pvOf } from '../../world/stations'
import type { World } from '../../world/world'

const { bills } = groups['2.0']

/** Of an amount that is paid through the platform. */
const SERVICE_CHARGE = 0.003

/** Some companies pay by a transfer of their own. */
const paysElsewhere = ({ system }: Bill) => system.station.index % 5 === 2
const statusOf = (bill: Bill) => (bill.stage === 'paid' && paysElsewhere(bill) ? -10 : billStages[bill.stage].status)

/** Screens show amounts as they are sent. */
const yuan = (amount: number) => amount.toFixed(2)

function recordOf(bill: Bill, { energy, clock, companies }: World): BillRecord {
  const { id, system, month, stage } = bill
  const amount = amountOf(energy, bill)
  const charge = paysElsewhere(bill) ? 0 : round(SERVICE_CHARGE * amount)
  const isLate = stage === 'overdue'
  return {
    settlementId: id,
    stationName: system.station.name,
    status: statusOf(bill),
    userTenantName: companies.byName(system.station.owner)?.name,
    totalPayAmount: yuan(amount),
    platformServiceChargeAmount: yuan(charge),
    beginDate: dateText(dayOf(month.from)),
    endDate: dateText(dayOf(month.to) - 1),
    ...(isLate && { lateFeeFullReliefFlag: false, lateFeeAmount: yuan(lateFeeOf(amount, month, clock.now())) }),
    ...(stage === 'paid' && {
      investorRealReceiveAmount: yuan(amount - charge),
      finishTime: timeText(paidAt(month)),
    }),
  }
}

serve(bills.getEnterpriseList, ({ systems, world }) => {
  const owners = new Set(pvOf(systems).map(({ station }) => station.owner))
  return {
    userBusinessList: [...owners].flatMap((owner) => {
      const company = world.companies.byName(owner)
      return company ? { tenantId: company.id, name: company.name } : []
    }),
  }
})

serve(bills.getBillList, ({ world, stations, page, list }) => {
  const [statuses, tenants] = [list('statuses'), list('userTenantIds')].map((values) => values.map(String))
  const owners = new Set(tenants?.map((id) => world.companies.byId(id)?.name))
  const rows = world.bills
    .lately(stations)
    .filter(isPvBill)
    .filter((bill) => statuses?.includes(String(statusOf(bill))))
    .filter(({ system }) => owners.size === 0 || owners.has(system.station.owner))
  const { dataList, ...rest } = answerTo(
    rows,
    { ...page, orders: page.orderItems as QueryOrder[] },
    { beginDate: ({ month }) => month.from },
  )
  return { ...rest, dataList: dataList.map((bill) => recordOf(bill, world)) }
})
