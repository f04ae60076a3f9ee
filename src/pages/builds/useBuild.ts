import { createContext, useContext } from 'react'
import type { BuildCycle, Transformer } from '@/services/endpoints/builds.records'
import type { ApiResponse } from '@/services/request/Request'
import type { Cycle } from './StationBuildCycle/cycle'

/** The build on the screen, for the steps of the wizard and for its foot. */
export interface Build extends Cycle {
  stationId: string | number
  stationName?: string
  /** Waits for a step and shows it, if the platform allows it. Answers none when the user has gone on to another one. */
  show: (answer: Promise<ApiResponse<BuildCycle>>) => Promise<BuildCycle | undefined>
  /** Loads the shown step anew, below what is on the screen, and answers it. Failures are told, as by all functions here. */
  reload: () => Promise<BuildCycle | undefined>
  /** Loads the furthest step that the build has reached. */
  loadLatest: () => Promise<void>
  /** Shows another step, if the platform allows it. */
  visit: (step: number) => Promise<void>
  /** Keeps changed rows of the topology until they are sent. */
  setDraft: (rows: Transformer[]) => void
  /** Lets an action run only as long as the build is not finished. */
  unlessOver: <Input extends unknown[]>(action: (...input: Input) => void) => (...input: Input) => void
  /** Fails when the build is finished by now: a colleague may have done that since it was loaded. */
  requireOpen: () => Promise<void>
}

export const BuildContext = createContext<Build | undefined>(undefined)

export function useBuild(): Build {
  const build = useContext(BuildContext)
  if (!build) throw new Error('Only the steps of the build wizard know a build.')
  return build
}
