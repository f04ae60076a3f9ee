import type { QueryCondition } from '@/services/endpoints/paging'
import { scaleFont } from '@/theme'

export interface DevicesProps {
  taskId?: string | number
}

/** Asks for the devices of one task. */
export const devicesOf = (taskId: string | number): QueryCondition[] => [
  { column: 'taskId', matchType: 'Equals', matchValue: taskId, ignoreCase: true },
]

/** Beside its conditions. */
export const deviceQuery = { ignoreCase: true } as const

/** Of the card: with a single folded device, at least otherwise, and at least where it scrolls in itself. */
export const heights = { single: scaleFont(260), least: scaleFont(520), leastScrolling: scaleFont(240) }
