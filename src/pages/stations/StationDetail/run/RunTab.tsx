import type { StationTabProps } from '../tabs'

export function RunTab(_props: StationTabProps) {
  return null
}
