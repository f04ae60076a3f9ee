import { generate, type UnitScaleTable } from '@/utils/scaleTables'
import type { PerWorkspace } from './types'

/** Where the two workspaces write figures differently. */
export interface FigureRules {
  /** Whether unit and axis of a negative figure follow its size; otherwise it counts as small. */
  bySize: boolean
  /** Unit of an amount of CO2 below 100 000 tonnes. */
  carbonUnit: string
  generate: UnitScaleTable
}

export const figureRules: PerWorkspace<FigureRules> = {
  '3.0': { bySize: true, carbonUnit: '吨', generate },
  '2.0': { bySize: false, carbonUnit: 'tCO2e', generate: { ...generate, converts: generate.converts.slice(0, 1) } },
}
