import type { StationRunningStatus } from '@/services/endpoints/stations.records'

type Id = string | number

/** What a monitor tells of. In "3.0" that is one PV system of a station, in "2.0" the whole station. */
export interface MonitorProps {
  stationId?: Id
  stationName?: string
  systemId?: Id
  systemName?: string
  /** Where the page around has it already. */
  status?: StationRunningStatus
  /** 2: the platform itself found the weather behind the theoretical figures. */
  envMonitorStatus?: number
}

/** What a card of the monitor tells of: `id` is that of the system in "3.0", of the station in "2.0". */
export interface CardProps extends Pick<MonitorProps, 'stationId' | 'envMonitorStatus'> {
  id?: Id
}
