import { type Clock, dateOf, dayAt, type Moment } from './clock'
import { type Place, places } from './places'
import { savingsOf } from './savings'
import { normalSunshine } from './sky'
import { tariffOf } from './tariffs'

/** What somebody wants to build on a roof. Most numbers arrive as the text that he typed. */
export interface CalculationForm {
  projectName: string
  /** m² */
  roofArea: number | string
  /** 1 concrete, 2 steel */
  roofType: number
  /** 元/W */
  pricePerWatt: number | string
  /** % */
  loanRatio: number | string
  /** The city's code. */
  adcode: string
  /** 万kWh */
  yearUseE: number | string
  /** 1 fixed price, 2 the usual price with a discount */
  priceMode: number
  /** 元/kWh */
  sellingPrice?: number | string
  /** The share of the usual price that is paid, % */
  priceDiscount?: number | string
  /** 元/kWh */
  fixedPrice?: number | string
  /** 元/kWh */
  subsidy?: number | string
  /** 元 a year */
  yearOpCost?: number | string
  yearRoofRent?: number | string
  otherCost?: number | string
}

export interface Calculation extends CalculationForm {
  id: string
  /** The user who asked for it. */
  owner: string
  created: Moment
}

const YEARS = 25

/** W that fit on a m² of a roof, and what their upkeep costs in 元 a year. */
const roofs: Record<number, { density: number; upkeep: number }> = {
  1: { density: 100, upkeep: 0.05 },
  2: { density: 140, upkeep: 0.04 },
}

/** What modules lose in their first year and in each later one. */
const FIRST_LOSS = 0.02
const YEARLY_LOSS = 0.0055

/** What a kWh of sun saves, in kg. */
const NITROGEN_OXIDES = 0.015
const SULFUR_DIOXIDE = 0.03

/** What is left of the sun between the modules and the meter. */
const PERFORMANCE = 0.82

/** What a loan costs a year, and how long it is paid back in equal parts. */
const INTEREST = 0.04
const LOAN_YEARS = 10

/** The share of a site's demand that falls into the hours of sun. */
const BY_DAY = 0.55

const round = (value: number, digits = 2) => Number(value.toFixed(digits))
const sumOf = (values: { value: number }[]) => round(values.reduce((sum, { value }) => sum + value, 0))
const amount = (value: number | string | undefined) => Number(value) || 0
const roofOf = (type: number) => roofs[type] ?? { density: 120, upkeep: 0.045 }

const placeAt = (adcode: string): Place | undefined => {
  const isIn = (digits: number) => places.find(({ code }) => String(code).slice(0, digits) === adcode.slice(0, digits))
  return isIn(4) ?? isIn(2)
}

/** What a business pays by day in a province, 元/kWh. */
export function businessPrice(adcode: string) {
  const place = placeAt(adcode)
  return place && round(1.12 * tariffOf(place).flat, 4)
}

/** 元 a year */
export const yearOpCost = (roofArea: number, roofType: number) => {
  const { density, upkeep } = roofOf(roofType)
  return round(roofArea * density * upkeep)
}

/** What the station would bring in 25 years; the totals are the sums of the years. */
export function resultOf(calculation: Calculation) {
  const { projectName, adcode, roofType, priceMode } = calculation
  const place = placeAt(adcode) ?? places[0]
  if (!place) throw new Error('There is always a place')
  const powerCapacity = Math.round(amount(calculation.roofArea) * roofOf(roofType).density)
  const firstDay = dayAt(dateOf(0).year, 1)
  const perYear = (powerCapacity / 1000) * normalSunshine(place, firstDay, 365) * PERFORMANCE
  const usable = 10_000 * amount(calculation.yearUseE) * BY_DAY
  const usual = priceMode === 1 ? (businessPrice(adcode) ?? 0) : amount(calculation.sellingPrice)
  const price = priceMode === 1 ? amount(calculation.fixedPrice) : (usual * amount(calculation.priceDiscount)) / 100

  const years = Array.from({ length: YEARS }, (_, index) => {
    const generated = perYear * (1 - FIRST_LOSS - YEARLY_LOSS * index)
    const used = Math.min(generated, usable)
    const income = used * price + (generated - used) * tariffOf(place).fedIn + generated * amount(calculation.subsidy)
    return { dateTime: index + 1, generated: round(generated), used, income: round(income) }
  })
  const yearGenerateEList = years.map(({ dateTime, generated }) => ({ dateTime, value: generated }))
  const yearPreTaxProfitList = years.map(({ dateTime, income }) => ({ dateTime, value: income }))
  const [totalGenerateE, totalPreTaxProfit] = [sumOf(yearGenerateEList), sumOf(yearPreTaxProfitList)]
  const used = years.reduce((sum, year) => sum + year.used, 0)
  const totalInvestment = round(powerCapacity * amount(calculation.pricePerWatt))
  const yearCost = amount(calculation.yearOpCost) + amount(calculation.yearRoofRent)
  const yearNet = totalPreTaxProfit / YEARS - yearCost
  const interest = (totalInvestment * amount(calculation.loanRatio) * INTEREST * LOAN_YEARS) / 2 / 100
  const savings = savingsOf(totalGenerateE)
  return {
    projectName,
    powerCapacity,
    investmentReturnRatio: totalInvestment ? round((100 * yearNet) / totalInvestment) : 0,
    staticInvestmentPeriod: yearNet > 0 ? round(totalInvestment / yearNet) : undefined,
    opPeriod: YEARS,
    collectionRatio: totalGenerateE ? round((100 * used) / totalGenerateE) : 0,
    yearAverageGenerateE: round(totalGenerateE / YEARS),
    totalInvestment,
    yearAveragePreTaxProfit: round(totalPreTaxProfit / YEARS),
    generateProfit: round(YEARS * yearNet - totalInvestment - interest - amount(calculation.otherCost)),
    energySaving: round((used * Math.max(0, usual - price)) / YEARS),
    totalGenerateE,
    totalPreTaxProfit,
    yearGenerateEList,
    yearPreTaxProfitList,
    standardCoal: round(savings.coal),
    carbonDioxide: round(savings.carbonDioxide),
    nox: round(NITROGEN_OXIDES * totalGenerateE),
    sulfurDioxide: round(SULFUR_DIOXIDE * totalGenerateE),
  }
}

const example = { loanRatio: 80, pricePerWatt: 3.5, priceMode: 2, priceDiscount: 85 }

/** What there is before anybody calculates. */
const examples: readonly CalculationForm[] = [
  { ...example, projectName: '苏州锦溪厂房屋顶', roofArea: 12000, roofType: 2, adcode: '320500', yearUseE: 320 },
  { ...example, projectName: '宁波越明冷链中心', roofArea: 6800, roofType: 1, adcode: '330200', yearUseE: 150 },
  {
    ...{ projectName: '佛山晴川陶瓷二期', roofArea: 23500, roofType: 2, adcode: '440600', yearUseE: 900 },
    ...{ loanRatio: 70, pricePerWatt: 3.2, priceMode: 1, fixedPrice: 0.6 },
  },
].map((form) => ({
  ...form,
  sellingPrice: form.priceMode === 2 ? businessPrice(form.adcode) : undefined,
  yearOpCost: yearOpCost(form.roofArea, form.roofType),
}))

/** The calculations of all users. Each finds his own, and the examples. */
export class Calculations {
  private readonly stored: Calculation[]

  constructor(private readonly clock: Clock) {
    this.stored = examples.map((form, index) => ({ ...form, id: String(index + 1), owner: '', created: clock.now() }))
  }

  /** The newest first. */
  of(owner: string) {
    return this.stored.filter((calculation) => ['', owner].includes(calculation.owner)).reverse()
  }

  /** Stores a new calculation; with the id of one of the user's own, its new values. */
  save(owner: string, form: CalculationForm, id?: string): Calculation {
    const index = this.of(owner).some((calculation) => calculation.id === id)
      ? this.stored.findIndex((calculation) => calculation.id === id)
      : this.stored.length
    const calculation = {
      ...form,
      id: this.stored[index]?.id ?? String(index + 1),
      owner,
      created: this.clock.now(),
    }
    this.stored[index] = calculation
    return calculation
  }
}
