type Id = string | number

/** What a company owes for the sun's electricity of one station and one month. Amounts in 元. */
export interface BillRecord {
  settlementId?: Id
  stationName?: string | null
  /** `billStatus` */
  status?: number | null
  userTenantName?: string | null
  totalPayAmount?: number | string | null
  /** The late fee is waived. */
  lateFeeFullReliefFlag?: boolean | null
  lateFeeAmount?: number | string | null
  investorRealReceiveAmount?: number | string | null
  platformServiceChargeAmount?: number | string | null
  beginDate?: string | null
  endDate?: string | null
  /** When it was paid. */
  finishTime?: string | null
}

/** The companies that use the user's energy. */
export interface EnterpriseList {
  userBusinessList?: { tenantId: Id; name?: string | null }[] | null
}
