import type { ComponentType } from 'react'
import type { StationIdentity, StationRunningStatus, StationSystem } from '@/services/endpoints/stations.records'
import type { StationTag } from './stationTags'

export type StationTabKey = 'profit' | 'run' | 'efficiency' | 'project'

/** Without a station it is the user's first one. */
export interface StationDetailParams {
  stationId?: string | number
  /** Opens the project tab. */
  isOverviewProgress?: boolean
  activeTab?: string
  /** A system of the station that its tabs begin with. */
  systemId?: string | number
}

/** The head of a station, in one record for both workspaces. */
export interface StationHead {
  id: string
  name?: string
  /** Weather code. */
  weather?: number
  /** In the header card, from left to right. */
  tags: readonly StationTag[]
  /** 2: weather data of the platform stand in for those of a device. */
  environmentStatus?: number
  /** Those in service; only "3.0" tells them. */
  systems: readonly StationSystem[]
  /** Whether the user may give the station another picture. */
  takesPicture: boolean
  /** What the user's company is to the station; only "2.0" tells it, like all that follows. */
  identity?: StationIdentity
  running?: StationRunningStatus
  /** The platform is still being connected: what it tells of the station's energy may be wrong. */
  isCommissioning?: boolean
  /** Why the station is abnormal, in one sentence. */
  trouble?: string
}

/** What each tab gets. All else it loads by itself. */
export interface StationTabProps {
  station: StationHead
  /** The system that another screen asked for. */
  systemId?: string
  /** The month that the efficiency tab looks at; it is chosen beside the tabs. */
  month: Date
}

export interface StationTab {
  key: StationTabKey
  label: string
  /** Of the station; a tab without one is there for everybody. */
  permissionId?: string
  Content: ComponentType<StationTabProps>
}

/** The tab that the params ask for, or the first that there is. */
export function tabToOpen(
  tabs: readonly StationTab[],
  { isOverviewProgress, activeTab = 'profit' }: StationDetailParams,
): StationTabKey | undefined {
  const wanted = isOverviewProgress ? 'project' : activeTab
  return (tabs.find(({ key }) => key === wanted) ?? tabs[0])?.key
}
