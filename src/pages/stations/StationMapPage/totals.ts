import type { MapStation } from '@/services/endpoints/stations.records'
import { MISSING, s2n, withDecimals } from '@/utils/number'

/** What is summed up over stations; a sum is missing when no station tells anything of it. */
export interface MapTotals {
  electricity?: number
  powerCapacity?: number
  saveStandardCoal?: number
  totalProfit?: number
  outProfit?: number
  selfProfit?: number
  totalNum: number
}

export function totalsOf(stations: readonly MapStation[]): MapTotals {
  const sum = (field: keyof MapStation) =>
    stations.some((station) => station[field] !== undefined)
      ? stations.reduce((total, station) => total + (s2n(station[field]) ?? 0), 0)
      : undefined
  return {
    electricity: sum('electricity'),
    powerCapacity: sum('powerCapacity'),
    saveStandardCoal: sum('saveStandardCoal'),
    totalProfit: sum('profit'),
    outProfit: sum('outProfit'),
    selfProfit: sum('selfProfit'),
    totalNum: stations.length,
  }
}

type Step = readonly [above: number, unit: string]

/**
 * This panel counts in units of its own, and only what is more than a step is counted in it: the app's other converters
 * don't fit.
 */
const figure =
  (unit: string, steps: readonly Step[], writePlain: (total: number) => string = withDecimals) =>
  (total?: number): [value: string, unit: string] => {
    if (total === undefined) return [MISSING, unit]
    const step = steps.find(([above]) => total > above)
    return step ? [withDecimals(total / step[0]), step[1]] : [writePlain(total), unit]
  }

const steps = (...units: [string, string, string]): Step[] => units.map((unit, place) => [10 ** (9 - 3 * place), unit])

export const figures = {
  electricity: figure('Wh', steps('GWh', 'MWh', 'KWh'), (total) => String(Number(total.toFixed(10)))),
  powerCapacity: figure('W', steps('GW', 'MW', 'KW'), String),
  saveStandardCoal: figure('ton', [[1e4, '万ton']]),
  money: figure('元', [[1e4, '万元']]),
}
