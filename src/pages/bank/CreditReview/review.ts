import type { FinanceParam } from '@/services/endpoints/finance.records'
import { BASIC_DOCUMENT_CODES, type CreditDocumentCode, FINANCIAL_DOCUMENT_CODES } from '@/utils/codes/finance'
import { entriesOf } from '@/utils/entriesOf'

type Params = readonly FinanceParam[]

/** A kind of document may be listed more than once: the first entry with files counts. */
const filesIn = (params: Params, code: string): string[] =>
  params
    .filter(({ paramCode }) => paramCode === code)
    .map(({ fileUrlList }) => entriesOf(fileUrlList).map(String))
    .find((files) => files.length > 0) ?? []

const valueIn = (params: Params, code: string) => params.find(({ paramCode }) => paramCode === code)?.paramValue

/** The documents of some kinds that were handed in, in the order of the kinds. */
const documentsOf = (params: Params, codes: readonly CreditDocumentCode[]) =>
  codes.flatMap((code) => {
    const files = filesIn(params, code)
    return files.length > 0 ? { code, files } : []
  })

export const documentGroups = (params: Params) => [
  { title: '基础资料', documents: documentsOf(params, BASIC_DOCUMENT_CODES) },
  { title: '财务资料', documents: documentsOf(params, FINANCIAL_DOCUMENT_CODES) },
]

/** What the platform's manager found out about the project. Money in 元, the capacity in W. */
export const intentionReport = (params: Params) => ({
  creator: valueIn(params, 'creator') || '',
  createTime: valueIn(params, 'createTime') || '',
  phone: valueIn(params, 'creatorPhone') || '',
  cost: valueIn(params, 'predictProjectCost') || 0,
  capacity: valueIn(params, 'predictPowerCapacity') || 0,
  /** Years until the costs have come back. */
  payback: valueIn(params, 'predictPrimeCostPaybackPeriod') || 0,
  /** Of the electricity that was used in earlier years. */
  usePictures: filesIn(params, 'previousYearsElectricityDistribution'),
  attachments: [
    { name: '项目可行性评估报告', address: filesIn(params, 'projectFeasibilityAssessmentReport')[0] },
    { name: 'EPC意向合同', address: filesIn(params, 'intentionAgreementReport')[0] },
  ].flatMap(({ name, address }) => (address ? { name, address } : [])),
  creditLimit: valueIn(params, 'predictFinanceCreditLimit') || '',
  buildingTime: valueIn(params, 'projectBuildingPeriod') || '',
})
