import { createContext } from 'react'

export interface FinancedProject {
  id: string | number
  /** Once it is built. */
  stationId?: string | number
  /** The stage that the project has reached: see `financePeriod`. */
  periodId?: number
}

/** What the tabs of a project tell about. */
export const ProjectContext = createContext<FinancedProject>({ id: '' })
