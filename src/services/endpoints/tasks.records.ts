/** Counts of maintenance tasks; no task is in two of them. */
export interface MaintainTaskOverview {
  pendingNum?: number
  overdueNotReceivedNum?: number
  processingNum?: number
  overdueNotCompletedNum?: number
  completedNum?: number
}

/** A maintenance task. In "3.0" the station is called a project here, and its system a station. */
export interface MaintainTask {
  id: string | number
  taskType: number
  importanceLevel: number
  taskStatus: number
  projectId?: string | number
  projectName?: string
  stationId: string | number
  stationName: string
  /** Who looks at it. */
  loginUserId: string | number
  initiateUserId?: string | number
  initiateUserName?: string
  processUserId?: string | number
  processUserName?: string
  /** Times as "YYYY-MM-DD HH:mm:ss". */
  initiateTime?: string
  receivingTime?: string
  plannedCompletionTime?: string
  completionTime?: string
  initiateRemark?: string
}

/** A record of work that was done at a station. */
export interface DevOpsLogRecord {
  id: string | number
  maintainType?: number
  maintainTypeName?: string
  resolved?: boolean
  resolvedStr?: string
  creator?: string
  startTime?: string
  endTime?: string | null
}
