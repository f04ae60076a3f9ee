type Id = string | number

/** What a site owes for one system and one month. Amounts in 元. */
export interface NewBillRecord {
  id?: Id
  /** Of the statement behind it. */
  settlementId?: Id
  /** "PV_CONSUMPTION" for the sun's electricity, "STORAGE_ALLOCATION" for what a storage earned. */
  billType?: string | null
  /** `BILL_STATUS_ENUM` */
  appStatus?: string | null
  projectName?: string | null
  /** Of the system. */
  stationName?: string | null
  /** The company that uses the energy. */
  userTenantName?: string | null
  totalPayAmount?: number | null
  /** The late fee is waived. */
  lateFeeFullReliefFlag?: boolean | null
  lateFeeAmount?: number | string | null
  beginDate?: string | null
  endDate?: string | null
}

/** How many bills have come how far. */
export interface BillStatusOverview {
  /** By either party. */
  toBeConfirmedCount?: number | null
  toBeConfirmedCountByInvestor?: number | null
  toBeConfirmedCountByUser?: number | null
  pendingPaymentCount?: number | null
  overdueCount?: number | null
  receivedPaymentCount?: number | null
}
