import type { StringSwitchState } from '@/services/endpoints/devices.records'

export interface StringRow {
  /** Its place among the strings of the inverter, from 1; by it the platform knows which one to switch. */
  number: number
  isOn: boolean
  /** A */
  current?: number | null
}

/** The strings in their order, or nothing where the answer does not tell them. */
export function stringRows(state?: StringSwitchState | null): StringRow[] | undefined {
  const { seriesSwitch, seriesCurrent } = state ?? {}
  if (!seriesSwitch || !seriesCurrent) return undefined
  // Whole numbers among the keys come first, in rising order.
  return Object.entries(seriesSwitch).map(([key, isOn], index) => ({
    number: index + 1,
    isOn,
    current: seriesCurrent[key],
  }))
}
