import type { Meter } from './energy'
import { type Period, periods } from './tariffs'

type Read = (meter: Meter, period?: Period) => number
export type Tags = Record<string, (read: Read) => number>

/** A share in percent. */
export const percent = (part: number, whole: number) => (whole === 0 ? 0 : (100 * part) / whole)

const pvProfit = (read: Read) => read('selfUseProfit') + read('fedInProfit')
const storageProfit = (read: Read) => read('dischargeProfit') - read('chargeCost')

/** The figures that the homes know under a tag, read from the meters of any systems over any span. */
export const tags: Tags = {
  eTotalHold: (read) => read('generation'),
  selfUseEHold: (read) => read('selfUse'),
  gridEHold: (read) => read('fedIn'),
  selfUseRate: (read) => percent(read('selfUse'), read('generation')),
  profitTotalPVTenant: pvProfit,
  profitConsumptionPVHold: (read) => read('selfUseProfit'),
  profitGridPVHold: (read) => read('fedInProfit'),
  chargeETotalHold: (read) => read('charge'),
  dischargeETotalHold: (read) => read('discharge'),
  profitTotalSSTenant: storageProfit,
  profitDischargeSSHold: (read) => read('dischargeProfit'),
  costChargeSSHold: (read) => read('chargeCost'),
  profitTotalTenant: (read) => pvProfit(read) + storageProfit(read),
}

const fraction = (part: number, whole: number) => percent(part, whole) / 100
const gridUse = (read: Read, period?: Period) => read('consumption', period) - read('selfUse', period)

/** What has a tag for each tariff period: "selfProfitPeak". */
const divided: Record<string, Meter> = {
  selfProfit: 'selfUseProfit',
  gridProfit: 'fedInProfit',
  selfUseE: 'selfUse',
  gridE: 'fedIn',
  enCostCe: 'chargeCost',
  enCostDischarge: 'dischargeProfit',
  enCe: 'charge',
  enDischarge: 'discharge',
  epTotal: 'consumption',
}

const inPeriod = (tag: string, period: Period) => `${tag}${period.charAt(0).toUpperCase()}${period.slice(1)}`

/** The same figures by the names that the services of a station have for them. */
export const stationTags: Tags = {
  eTotal: (read) => read('generation'),
  selfUseE: (read) => read('selfUse'),
  gridE: (read) => read('fedIn'),
  selfUseRate: (read) => fraction(read('selfUse'), read('generation')),
  profitTotalPV: pvProfit,
  selfProfit: (read) => read('selfUseProfit'),
  gridProfit: (read) => read('fedInProfit'),
  /** 元 for each kWh of the sun. */
  weightedEPrice: (read) => fraction(pvProfit(read), read('generation')),
  enCeTotal: (read) => read('charge'),
  enDischargeTotal: (read) => read('discharge'),
  enCostCeTotal: (read) => read('chargeCost'),
  enCostDischargeTotal: (read) => read('dischargeProfit'),
  arbitrageProfitSS: storageProfit,
  profitTotalSS: storageProfit,
  epTotal: (read) => read('consumption'),
  ep: (read) => gridUse(read),
  ...Object.fromEntries(
    periods.flatMap((period) => [
      [inPeriod('ep', period), (read: Read) => gridUse(read, period)],
      ...Object.entries(divided).map(([tag, meter]) => [inPeriod(tag, period), (read: Read) => read(meter, period)]),
    ]),
  ),
}
