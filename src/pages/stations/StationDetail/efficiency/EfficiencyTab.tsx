import type { StationTabProps } from '../tabs'

export function EfficiencyTab(_props: StationTabProps) {
  return null
}
