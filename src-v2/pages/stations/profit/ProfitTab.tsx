import type { StationTabProps } from '@/pages/stations/StationDetail/tabs'

export function ProfitTab(_props: StationTabProps) {
  return null
}
