import type { StationTabProps } from '../tabs'

export function ProjectTab(_props: StationTabProps) {
  return null
}
