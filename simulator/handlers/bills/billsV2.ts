import { groups } from '@/services/endpoints/groups'
import type { SettlementDetail } from '@/services/endpoints/statements.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { type Bill, type BillStage, billStages, isPvBill } from '../../world/bills'
import { dayOf, monthText } from '../../world/clock'
import { samples } from '../../world/files'
import { INVESTOR, type Interest } from '../../world/people'
import { type Account, capitals, pvStatement } from '../../world/statements'
import { statementFacts } from './facts'
import { storageStatementOf } from './storage'

const { billsV2 } = groups['3.0']
const { bills } = groups['2.0']

/** Who confirms in which stage. A site does it outside the app. */
const confirming: Partial<Record<BillStage, Interest>> = { maintainer: 'maintainer', investor: 'owner' }

/** Of an invoice; the others come as documents. */
const isPicture = ({ system }: Bill) => system.station.index % 3 === 1

/** 元/kWh that the grid and the upkeep of a system cost, out of what is paid for its energy. */
const SYSTEM_COST = 0.06

function billAskedFor({ world, stations, text }: Call) {
  const bill = world.bills.find(stations, text('id'))
  if (!bill) throw failure('A0404', '结算单不存在')
  return bill
}

const rowsOf = ({ rows, energy, amount }: Account) => [
  ...rows.map((row) => ({ periodType: row.period, price: row.price, e: row.energy, amount: row.amount })),
  { periodType: 'total', e: energy, amount },
]

const metersOf = ({ meters }: Account) =>
  meters.map(({ number, rows }, index) => ({
    meterDisplayName: `光伏计量表${index + 1}`,
    meterThingCode: number,
    stateGridMeterName: '关口表',
    stateGridMeterNo: `33${number}`,
    meterDetailList: [{ electricityType: '自用电量', electricity: rows.reduce((sum, { energy }) => sum + energy, 0) }],
  }))

/** What the system costs is told apart where a site has two meters. */
function systemCostOf(account: Account) {
  const rows = account.rows.map((row) => ({
    ...row,
    price: SYSTEM_COST,
    amount: Number((SYSTEM_COST * row.energy).toFixed(2)),
  }))
  return { ...account, rows, amount: Number(rows.reduce((sum, { amount }) => sum + amount, 0).toFixed(2)) }
}

function statementOf({ world }: Call, bill: Bill): SettlementDetail {
  const account = pvStatement(world.energy, bill.system, bill.month)
  const cost = systemCostOf(account)
  return {
    ...statementFacts(bill),
    investorCompany: INVESTOR,
    stationPeriodSummaryList: rowsOf(account),
    totalAmount: account.amount,
    totalAmountUpper: capitals(account.amount),
    meterInfoList: metersOf(account),
    displaySettlementDownFlag: account.meters.length > 1,
    stationDownSummaryList: rowsOf(cost),
    downTotalAmount: cost.amount,
    downTotalAmountUpper: capitals(cost.amount),
    downMeterInfoList: metersOf(cost),
  }
}

serve(bills.getBillDetail, (call) => statementOf(call, billAskedFor(call)))

serve(billsV2.show, (call) => {
  const bill = billAskedFor(call)
  const { approvalStatus } = billStages[bill.stage]
  // An invoice follows the last confirmation.
  const hasInvoiceFlag = approvalStatus === undefined
  return {
    ...(isPvBill(bill) ? statementOf(call, bill) : storageStatementOf(call, bill)),
    displayProjectName: bill.system.station.name,
    invoice: {
      hasInvoiceFlag,
      ...(hasInvoiceFlag && { invoiceUrl: call.file(isPicture(bill) ? samples.scannedInvoice : samples.invoice).url }),
    },
    invoiceFileName: `发票${bill.id}`,
    showApproval: approvalStatus !== undefined,
    approvalEnabled: confirming[bill.stage] === call.account.interest,
    approvalStatus,
  }
})

serve(billsV2.approval, (call) => {
  const bill = billAskedFor(call)
  if (confirming[bill.stage] !== call.account.interest) throw failure('A0403', '当前无法确认该结算单')
  call.world.bills.approve(bill)
  return null
})

serve(billsV2.file, (call) => {
  const { system, month } = billAskedFor(call)
  return {
    pdfUrl: call.file(samples.statement).url,
    pdfName: `${system.name}${monthText(dayOf(month.from))}结算单.pdf`,
  }
})
