/** A province with its cities, or a city. */
export interface ProvinceCityRecord {
  /** Six digits */
  adcode: string
  name: string
  children?: ProvinceCityRecord[]
}

/** What a calculation starts from. Numbers travel as numbers, or as the user typed them. */
export interface PvCalculationInput {
  /** Missing until the calculation is stored. */
  id?: string | number
  projectName?: string | null
  /** m² */
  roofArea?: number | string | null
  /** 1 concrete, 2 steel */
  roofType?: number | null
  /** 元/W */
  pricePerWatt?: number | string | null
  /** % */
  loanRatio?: number | string | null
  /** The city's code */
  adcode?: string | number | null
  /** 万kWh */
  yearUseE?: number | string | null
  /** 1 fixed price, 2 the usual price with a discount */
  priceMode?: number | null
  /** What businesses of the region pay by day, 元/kWh */
  sellingPrice?: number | string | null
  /** The share of it that the site pays, % */
  priceDiscount?: number | string | null
  /** 元/kWh */
  fixedPrice?: number | string | null
  /** 元/kWh */
  subsidy?: number | string | null
  /** 元 a year */
  yearOpCost?: number | string | null
  /** 元 a year */
  yearRoofRent?: number | string | null
  /** 元 */
  otherCost?: number | string | null
}

type Figure = number | string | null

/** A calculation in the history. */
export interface PvCalculationListRow {
  id: string | number
  projectName?: string
  /** W */
  powerCapacity?: Figure
  /** % */
  investmentReturnRatio?: Figure
  /** Years */
  staticInvestmentPeriod?: Figure
}

/** A figure of one year of operation, counted from 1. */
export interface YearFigure {
  dateTime?: number
  value?: Figure
}

export interface PvCalculationResult {
  projectName?: string
  /** W */
  powerCapacity?: Figure
  /** % */
  investmentReturnRatio?: Figure
  /** Years */
  staticInvestmentPeriod?: Figure
  /** Years */
  opPeriod?: Figure
  /** What the site uses of the generated energy, % */
  collectionRatio?: Figure
  /** kWh */
  yearAverageGenerateE?: Figure
  /** 元 */
  totalInvestment?: Figure
  /** 元 */
  yearAveragePreTaxProfit?: Figure
  /** 元 */
  generateProfit?: Figure
  /** What the site saves on its bills, 元 a year */
  energySaving?: Figure
  /** kWh */
  totalGenerateE?: Figure
  /** 元 */
  totalPreTaxProfit?: Figure
  /** kWh */
  yearGenerateEList?: YearFigure[]
  /** 元 */
  yearPreTaxProfitList?: YearFigure[]
  /** kg */
  standardCoal?: Figure
  /** kg */
  nox?: Figure
  /** kg */
  carbonDioxide?: Figure
  /** kg */
  sulfurDioxide?: Figure
}
