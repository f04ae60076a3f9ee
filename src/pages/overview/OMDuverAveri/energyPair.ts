import { MISSING } from '@/utils/number'

/** From so many kWh on they are counted in 万kWh. */
const MANY = 1e5

const isEnergy = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value)

/** What was generated and what was guaranteed, always in one unit. */
export function energyPair(actual: unknown, guaranteed: unknown) {
  const known = [actual, guaranteed].filter(isEnergy)
  const areMany = known.length > 0 && known.every((energy) => Math.abs(energy) >= MANY)
  const write = (energy: unknown) => (isEnergy(energy) ? (areMany ? energy / 1e4 : energy).toFixed(2) : MISSING)
  return { actual: write(actual), guaranteed: write(guaranteed), unit: areMany ? '万kWh' : 'kWh' }
}
