/** How the stations of the tenant run now. */
export interface RunOverview {
  normalNum?: number
  offlineNum?: number
  abnormalNum?: number
  /** kWh */
  todayElectricity?: number
}

/** A figure of one period of the day (`touPeriods`). */
export interface PeriodValue {
  period: string
  value?: number | string | null
}

/** What a station made in a month and what that brought: used on site (self) and fed into the grid. */
export interface MonthBillData {
  /** The first and the last day of the month. */
  beginDate?: string | null
  endDate?: string | null
  /** kWh */
  eInfo?: {
    totalE?: number | null
    selfE?: number | null
    gridE?: number | null
    selfPeriods?: PeriodValue[]
    gridPeriods?: PeriodValue[]
  }
  /** 元 */
  profitInfo?: {
    totalProfit?: number | null
    selfProfit?: number | null
    gridProfit?: number | null
    selfPeriods?: PeriodValue[]
    gridPeriods?: PeriodValue[]
  }
}

/** 元/kWh in one period of the day (`touPeriods`). */
export interface PeriodPrice {
  periodType: string
  price?: number | string | null
  /** The part of the grid's price that is paid; that of the first counts for all. */
  priceRatio?: number | string | null
}

/** Some hours of a day that belong to one period: "HH:mm" or "HH:mm:ss", without the end itself. */
export interface TouPeriodSpan {
  type: string
  startTime: string
  endTime: string
}

export interface PriceGroup {
  /** What energy was sold for, in a contract: "PVConsumption", "PVSelfUse", "StorageDisCharge" or "StorageCharge". */
  categoryCode?: string
  priceInfoList?: PeriodPrice[]
  periodTimeList?: TouPeriodSpan[]
}

/** How the investor ("investor") and the site ("powerUser") share what a storage earns: `rate` as a fraction. */
export interface AllocateInfo {
  allocateType: string
  rate?: number | null
}

/** What electricity costs around a system in a month or on a day. */
export interface PriceTemplate {
  /** By the contract between investor and site. */
  emcPriceList?: PriceGroup[]
  /** From the grid. */
  costPrice?: PriceGroup | null
  /** For what is fed into the grid. */
  gridPrice?: PriceGroup | null
  allocateInfoList?: AllocateInfo[]
}

/** A day whose prices can be looked at. */
export interface PriceScopeDay {
  /** "YYYY-MM-DD" */
  validDate: string
  /** It has other prices than usual. */
  isSpecial?: boolean
}

/** The first and the last month with prices of a station: "YYYY/MM". */
export interface PriceTimeRange {
  startDate?: string | null
  endDate?: string | null
}

/** What a station's electricity costs in a month: 元/kWh. */
export interface MonthPriceTemplate {
  priceList?: { type: string; price?: number | string | null }[]
  pricePeriodList?: TouPeriodSpan[]
  /** For what is fed into the grid. */
  outPrice?: number | null
  /** The part of the grid's price that is paid. */
  priceRatio?: number | null
}
