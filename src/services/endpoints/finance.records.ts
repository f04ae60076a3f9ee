/** A project that a bank finances. Each list tells only what it is about. */
export interface FinanceProjectRecord {
  id: string | number
  name?: string
  /** See `financePeriod`. */
  periodId?: number
  /** See `loanStatus`. */
  status?: number

  // Waits for the bank
  statusStr?: string
  createTimeStr?: string
  creator?: string

  /** Also of a rejected project. */
  statusDesc?: string
  /** The step that its construction has reached. */
  currentSpeedName?: string

  // On the grid; money in 元
  stationId?: string | number
  runningDays?: number
  electricityProfit?: number
  financingAmount?: number

  // Finished; what the bank earned, in 元
  profit?: number
  createTime?: string
  finishedTime?: string

  // Rejected
  endTime?: string
  rejectReason?: string
}

/** How the approval of a project went; amounts in 元. */
export interface ApproveOverview {
  approveDate?: string
  approveAmount?: number
  contractDate?: string
  salesContractUrl?: string
  tripartiteContractUrl?: string
  loanDate?: string
  loanAmount?: number
}

/** How far the construction of a project is. */
export interface BuildingOverview {
  startDate?: string
  buildingDays?: number | string
  /** Of the first progress payment and of the purchase. */
  payDeviceDate?: string
  inverterOrderInfo?: string
  componentOrderInfo?: string
  /** Whether the works are accepted. */
  hasChecked?: boolean
  checkDate?: string
  checkFileUrl?: string
  hasFinalPay?: boolean
  warrantyDate?: string
  warrantyValidTime?: string
}

/** Something that was handed in with the request for a loan: a value or files. */
export interface FinanceParam {
  paramCode: string
  paramValue?: string | number
  fileUrlList?: string[]
}

export interface RejectReason {
  /** Names the reason in a rejection. */
  reasonValue: number
  reasonDesc: string
}
