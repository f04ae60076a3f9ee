import type { StationTabProps } from '../tabs'

export function ProfitTab(_props: StationTabProps) {
  return null
}
