import type { FinanceParam } from '@/services/endpoints/finance.records'
import { groups } from '@/services/endpoints/groups'
import { BASIC_DOCUMENT_CODES, FINANCIAL_DOCUMENT_CODES } from '@/utils/codes/finance'
import { isNumber } from '@/utils/number'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { timeText } from '../../world/clock'
import { samples } from '../../world/files'
import { type Loan, type LoanStage, PRICE, rejectReasons } from '../../world/finance'
import { inTurn } from '../../world/random'
import { peakPowerOf } from '../../world/stations'
import { loanIn } from './projectOverviews'

const { financialBanks } = groups['2.0']

/** What companies hand in: some sheets, one sheet, a scanned document, or nothing. */
const bundles = [
  samples.pictures.slice(0, 3),
  [samples.scannedInvoice],
  [samples.document],
  [samples.statement, 'roof.png'],
  [],
]

const documentsOf = ({ station }: Loan, call: Call): FinanceParam[] =>
  [...BASIC_DOCUMENT_CODES, ...FINANCIAL_DOCUMENT_CODES].map((paramCode, index) => ({
    paramCode,
    fileUrlList: inTurn(bundles, station.index + index).map((key) => call.file(key).url),
  }))

/** Years until a roof has paid for itself. */
const paybackOf = ({ station }: Loan) => 4.5 + (station.index % 5) / 2

serve(financialBanks.getParams, (call) => {
  const loan = loanIn(call)
  const capacity = peakPowerOf(loan.station.systems)
  const submitter = call.world.people.byPhone('13800000013')
  const files = (...keys: string[]) => keys.map((key) => call.file(key).url)
  return {
    dataList: [
      ...documentsOf(loan, call),
      { paramCode: 'creator', paramValue: submitter?.name },
      { paramCode: 'createTime', paramValue: timeText(loan.applied) },
      { paramCode: 'creatorPhone', paramValue: submitter?.phone },
      { paramCode: 'predictProjectCost', paramValue: round(PRICE * capacity) },
      { paramCode: 'predictPowerCapacity', paramValue: 1000 * capacity },
      { paramCode: 'predictPrimeCostPaybackPeriod', paramValue: paybackOf(loan) },
      { paramCode: 'previousYearsElectricityDistribution', fileUrlList: files('meter.png', 'cabinet.png') },
      { paramCode: 'projectFeasibilityAssessmentReport', fileUrlList: files(samples.document) },
      { paramCode: 'intentionAgreementReport', fileUrlList: files(samples.scannedInvoice) },
      { paramCode: 'predictFinanceCreditLimit', paramValue: loan.amount },
      { paramCode: 'projectBuildingPeriod', paramValue: '120天' },
    ],
  }
})

serve(financialBanks.getRejectReason, () => ({ dataList: rejectReasons }))

/** The project of a call, as long as it can still be decided on. */
function openLoanIn(call: Call, stages: LoanStage[], refusal: string) {
  const loan = loanIn(call)
  if (!stages.includes(loan.stage)) throw failure(codes.refused, refusal)
  return loan
}

serve(financialBanks.approve, (call) => {
  call.world.loans.approve(openLoanIn(call, ['todo', 'reviewing'], '该项目已审批'))
})

serve(financialBanks.reject, (call) => {
  const loan = openLoanIn(call, ['todo', 'reviewing'], '该项目已审批')
  const reason = rejectReasons.find(({ reasonValue }) => reasonValue === call.number('reasonNum'))
  if (!reason) throw failure(codes.refused, '请选择未通过原因')
  call.world.loans.reject(loan, reason.reasonDesc)
})

serve(financialBanks.quotaApprove, (call) => {
  const loan = openLoanIn(call, ['reviewing'], '该项目不在额度批复阶段')
  const quota = call.text('quota')
  if (!isNumber(quota) || Number(quota) < 0) throw failure(codes.refused, '批复额度不正确')
  call.world.loans.grant(loan, Number(quota))
})
