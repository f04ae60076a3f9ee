import type { ProjectPeriod } from '@/utils/codes/project'
import type { PageResult } from './paging'

export type PeriodCode = (typeof ProjectPeriod)[number]['key']

/** Where the construction project of a station stands. */
export interface PeriodProgress {
  period?: {
    code?: PeriodCode
    /** 2 in the last period: the station has been delivered. */
    status?: number
    /** The place of the matter that is on its way, from 0. */
    order?: number
  }
  notice?: string
}

/** A matter of a construction project. */
export interface MilestoneItem {
  name?: string
  /** When it was finished. */
  subMatterTime?: string
  isMilepost?: boolean
  /** The platform supervises it. */
  isRegulated?: boolean
  subMatterPictureUrl?: string
  periodCode?: PeriodCode
}

/** The project of a station that is being built. */
export interface BuildingProject {
  stationId: string | number
  stationName?: string
  progressCode?: PeriodCode
  currentNotice?: string
  /** The user may open the station. */
  hasPermissionFlag?: boolean
}

/** A page of projects, with the count of all in each period. */
export interface TenantProjects extends PageResult<BuildingProject>, Partial<Record<`${PeriodCode}Num`, number>> {}
