type Id = string | number

/** A row among the settlement statements. */
export interface SettlementStatementItem {
  id?: Id
  stationName?: string | null
  /** The company that uses the energy. */
  customName?: string | null
  agreementName?: string | null
  settlementTicketTime?: string | null
  settlementStartTime?: string | null
  settlementEndTime?: string | null
}

export interface SettlementInvoice {
  hasInvoiceFlag?: boolean | null
  /** Of a PDF or a picture. */
  invoiceUrl?: string | null
}

/** What every statement tells, whatever was settled. */
export interface StatementFacts extends Omit<SettlementStatementItem, 'id'> {
  displayProjectName?: string | null
  invoice?: SettlementInvoice | null
  /** Without its ending. */
  invoiceFileName?: string | null
  /** The statement is confirmed in the app, … */
  showApproval?: boolean | null
  /** … and now by this user. */
  approvalEnabled?: boolean | null
  /** For whom it waits: 5 the maintainer, 10 the investor, 20 the company that uses the energy. */
  approvalStatus?: number | null
}

/** What a company owes for the sun's electricity that it used in a month. */
export interface SettlementDetail extends StatementFacts {
  investorCompany?: string | null
  stationPeriodSummaryList?: TimeOfUseRow[] | null
  /** 元 */
  totalAmount?: number | null
  totalAmountUpper?: string | null
  meterInfoList?: MeterEnergyRow[] | null
  /** Beside the electricity used the statement tells what the system costs. */
  displaySettlementDownFlag?: boolean | null
  stationDownSummaryList?: TimeOfUseRow[] | null
  downTotalAmount?: number | null
  downTotalAmountUpper?: string | null
  downMeterInfoList?: MeterEnergyRow[] | null
}

export interface TimeOfUseRow {
  /** A period of the day by its price (`touPeriods`), or "total". */
  periodType?: string
  /** 元/kWh */
  price?: number | string | null
  /** kWh */
  e?: number | string | null
  /** 元 */
  amount?: number | string | null
}

export interface MeterEnergyRow {
  meterDisplayName?: string | null
  meterThingCode?: string | null
  /** How the grid company calls the meter. */
  stateGridMeterName?: string | null
  stateGridMeterNo?: string | null
  meterDetailList?: { electricityType?: string | null /** kWh */; electricity?: number | null }[] | null
}

/** Where the statement lies as a document. */
export interface SettlementFileLink {
  pdfUrl?: string | null
  pdfName?: string | null
}
