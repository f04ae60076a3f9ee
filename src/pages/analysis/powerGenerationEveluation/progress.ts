import type { Guarantee, GuaranteedStation } from '@/services/endpoints/guarantee.records'
import { entriesOf } from '@/utils/entriesOf'
import { isNumber, withDecimals } from '@/utils/number'

/** A plain number, or one written as text; anything else is not a number, and no comparison with it holds. */
const numberIn = (value: unknown) => (isNumber(value) ? Number(value) : Number.NaN)

/** The guarantees of a station: those of its systems, or its own. */
export const guaranteesOf = ({ systemList, stationId, ...own }: GuaranteedStation): Guarantee[] =>
  systemList || stationId === undefined ? entriesOf(systemList) : [{ stationId, ...own }]

/** Less of the month's energy has been generated than of its days has passed. */
export function isBehind({ monthActualE, monthGuaranteeE, monthElapsedDays, monthTotalDays }: Guarantee) {
  const actual = numberIn(monthActualE)
  const elapsed = numberIn(monthElapsedDays)
  if (Number.isNaN(actual)) return elapsed > 0
  return actual < 0 || actual / numberIn(monthGuaranteeE) < elapsed / numberIn(monthTotalDays)
}

/** In percent, from 0 to 100; 0 also where something is missing. */
function percentOf(part: unknown, whole: unknown) {
  const [some, all] = [numberIn(part), numberIn(whole)]
  const share = some < 0 || all < 0 ? 0 : (100 * some) / all
  return Number.isNaN(share) ? 0 : Math.min(100, share)
}

export const monthShares = ({ monthActualE, monthGuaranteeE, monthElapsedDays, monthTotalDays }: Guarantee) => ({
  timePercentage: percentOf(monthElapsedDays, monthTotalDays),
  powerPercentage: percentOf(monthActualE, monthGuaranteeE),
})

/** What was generated and what is guaranteed, in kWh, or both in 万kWh as soon as one of them is that large. */
export function energyPair(actual: unknown, guaranteed: unknown, many: number) {
  const energies = [numberIn(actual), numberIn(guaranteed)]
  const areMany = energies.some((energy) => energy >= many)
  const write = (energy = Number.NaN) => withDecimals(areMany ? energy / 1e4 : energy)
  return { actual: write(energies[0]), guaranteed: write(energies[1]), unit: areMany ? '万kWh' : 'kWh' }
}
