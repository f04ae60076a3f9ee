import { type Span, spanAround } from './calendar'
import { DAY, dayOf, type Moment } from './clock'
import type { Energy, Meter } from './energy'
import { priceOf } from './prices'
import type { System } from './stations'
import { type Period, periods } from './tariffs'

/** What a meter showed for one tariff period: (current − previous) × multiplier = energy. */
export interface MeterRow {
  period: Period
  previous: number
  current: number
  /** kWh */
  energy: number
}

export interface MeterReading {
  number: string
  multiplier: number
  rows: MeterRow[]
}

export interface PriceRow {
  period: Period
  /** 元/kWh */
  price: number
  /** kWh */
  energy: number
  /** 元: price × energy, to the cent. */
  amount: number
}

export interface Account {
  rows: PriceRow[]
  energy: number
  amount: number
  meters: MeterReading[]
}

/** Meters of storages count through transformers, and so in steps; those of the sun count each kWh themselves. */
const multipliers: Partial<Record<Meter, number>> = { charge: 40, discharge: 40 }

/** A second meter comes with larger systems. */
const LARGE = 1000

const cents = (value: number) => Number(value.toFixed(2))
const total = (values: number[]) => cents(values.reduce((sum, value) => sum + value, 0))

function metersOf(energy: Energy, system: System, { from, to }: Span, meter: Meter): MeterReading[] {
  const multiplier = multipliers[meter] ?? 1
  const shares = system.capacity > LARGE ? [0.6, 0.4] : [1]
  return shares.map((share, index) => {
    const shown = (until: number, period: Period) =>
      cents((share * energy.read(meter, [system], { from: 0, to: until }, period)) / multiplier)
    return {
      number: `${system.id}${meter.length}${index + 1}`,
      multiplier,
      rows: periods.map((period) => {
        const [previous, current] = [shown(from, period), shown(to, period)]
        return { period, previous, current, energy: cents((current - previous) * multiplier) }
      }),
    }
  })
}

/** What one kind of electricity was in a month, and what it costs. */
function accountOf(energy: Energy, system: System, month: Span, meter: Meter): Account {
  const meters = metersOf(energy, system, month, meter)
  const rows = periods.map((period) => {
    const price = priceOf(system, period)
    const counted = total(
      meters.flatMap(({ rows }) => rows.filter((row) => row.period === period).map((row) => row.energy)),
    )
    return { period, price, energy: counted, amount: cents(price * counted) }
  })
  return {
    rows,
    energy: total(rows.map((row) => row.energy)),
    amount: total(rows.map(({ amount }) => amount)),
    meters,
  }
}

/** The sun's electricity that a site used and pays for. */
export const pvStatement = (energy: Energy, system: System, month: Span) => accountOf(energy, system, month, 'selfUse')

/** The investor's part of what a storage earns. */
export const INVESTOR_SHARE = 0.8

/** What a storage earned between cheap and dear hours, and how investor and site share it. */
export function storageStatement(energy: Energy, system: System, month: Span) {
  const discharge = accountOf(energy, system, month, 'discharge')
  const charge = accountOf(energy, system, month, 'charge')
  const profit = cents(discharge.amount - charge.amount)
  const investorProfit = cents(INVESTOR_SHARE * profit)
  return {
    discharge,
    charge,
    profit,
    investorShare: INVESTOR_SHARE,
    investorProfit,
    siteProfit: cents(profit - investorProfit),
  }
}

/** 元 that a bill asks for. */
export const amountOf = (energy: Energy, { system, month }: { system: System; month: Span }) =>
  system.type === 'Ess_Station'
    ? storageStatement(energy, system, month).investorProfit
    : pvStatement(energy, system, month).amount

/** What each day costs of a bill's amount that begins after the bill was to be paid. */
const LATE_FEE = 0.0005

/** 元 that are added to a bill that is not paid in the month after its own. */
export function lateFeeOf(amount: number, { to }: Span, now: Moment) {
  const due = spanAround(dayOf(to), 'month').to
  return now < due ? 0 : cents(amount * LATE_FEE * (1 + Math.floor((now - due) / DAY)))
}

const digits = [...'零壹贰叁肆伍陆柒捌玖']
const places = ['', '拾', '佰', '仟']

function wholeInCapitals(value: number): string {
  for (const [size, name] of [
    [1e8, '亿'],
    [1e4, '万'],
  ] as const)
    if (value >= size) {
      const rest = value % size
      const gap = rest > 0 && rest < size / 10 ? '零' : ''
      return `${wholeInCapitals(Math.floor(value / size))}${name}${gap}${rest > 0 ? wholeInCapitals(rest) : ''}`
    }
  const figures = [...String(value)].map(Number)
  const words = figures.map((figure, index) => `${digits[figure]}${figure ? places[figures.length - 1 - index] : ''}`)
  return words.join('').replace(/零+$/, '').replace(/零+/g, '零')
}

/** An amount in the numerals of contracts: "壹仟贰佰元零伍分". */
export function capitals(amount: number) {
  const all = Math.round(Math.abs(amount) * 100)
  const [whole, tenths, hundredths] = [Math.floor(all / 100), Math.floor(all / 10) % 10, all % 10]
  const yuan = whole ? `${wholeInCapitals(whole)}元` : ''
  const jiao = tenths ? `${digits[tenths]}角` : whole && hundredths ? '零' : ''
  const text = hundredths ? `${yuan}${jiao}${digits[hundredths]}分` : `${yuan || (tenths ? '' : '零元')}${jiao}整`
  return amount < 0 ? `负${text}` : text
}
