import type { StatementFacts } from './statements.records'

/** What a storage earned in a month between cheap and dear hours, and how investor and site share it. */
export interface StorageSettlementDetail extends StatementFacts {
  /** Of the investor. */
  settlementCompanyName?: string | null
  displayData?: {
    /** Meters were read 1 as a whole, 2 for each period of the day. */
    calculationType?: number | null
    storageDisplayData?: {
      stationSummary?: StorageSummary | null
      meterSummary?: {
        /** What charging took. */
        ceMeterSummary?: StorageMeters | null
        dischargeMeterSummary?: StorageMeters | null
      } | null
    } | null
  } | null
}

export interface StorageSummary {
  dischargeSummaryInfo?: { periodInfos?: StoragePeriodAmount[] | null } | null
  ceSummaryInfo?: { periodInfos?: StoragePeriodAmount[] | null } | null
  /** The investor's part of the profit, as a fraction. */
  investorAllocateRatio?: number | null
  /** 元 */
  summaryProfitInfo?: {
    totalProfit?: number | string | null
    investorProfit?: number | string | null
    /** The same in the numerals of contracts. */
    investorProfitUpper?: string | null
    userProfit?: number | string | null
  } | null
}

export interface StoragePeriodAmount {
  /** A period of the day by its price (`touPeriods`), or "total". */
  periodType?: string
  /** 元/kWh */
  price?: number | string | null
  /** kWh */
  e?: number | string | null
  /** 元 */
  profit?: number | string | null
}

export interface StorageMeters {
  meterInfos?: StorageMeterInfo[] | null
}

export interface StorageMeterInfo {
  sn?: string | null
  multiplier?: number | string | null
  periodInfos?: StorageMeterPeriod[] | null
}

/** What a meter showed before and after the month: the increment times its multiplier is the energy. */
export interface StorageMeterPeriod {
  periodType?: string
  preReading?: number | string | null
  currentReading?: number | string | null
  incrementReading?: number | string | null
  /** kWh */
  e?: number | string | null
}
