import type { Meter } from './energy'

type Read = (meter: Meter) => number

/** A share in percent. */
export const percent = (part: number, whole: number) => (whole === 0 ? 0 : (100 * part) / whole)

const pvProfit = (read: Read) => read('selfUseProfit') + read('fedInProfit')
const storageProfit = (read: Read) => read('dischargeProfit') - read('chargeCost')

/** The figures that the platform keeps under a tag, read from the meters of any systems over any span. */
export const tags: Record<string, (read: Read) => number> = {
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
