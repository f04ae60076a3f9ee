import type { PerWorkspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'
import { createTracker } from './tracker'

export type Tracker = ReturnType<typeof createTracker>

export const AppTracker: PerWorkspace<Tracker> = { '3.0': createTracker('3.0'), '2.0': createTracker('2.0') }

/** The tracker of the workspace in which the screen stands. */
export const useAppTracker = () => AppTracker[useWorkspace().id]
