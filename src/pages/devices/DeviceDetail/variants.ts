import type { PerWorkspace } from '@/workspace/types'

interface Variant {
  /** Whether an inverter shows the latest work on it. */
  hasLogs: boolean
  /** Whether the frequency is told phase by phase. */
  hasPhaseFrequencies: boolean
  /** Whether the curves of a tester end with its last figure, or with the day. */
  cutsDayCharts: boolean
}

export const variants: PerWorkspace<Variant> = {
  '3.0': { hasLogs: false, hasPhaseFrequencies: false, cutsDayCharts: true },
  '2.0': { hasLogs: true, hasPhaseFrequencies: true, cutsDayCharts: false },
}
