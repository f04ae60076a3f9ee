/** Counts of maintenance tasks; no task is in two of them. */
export interface MaintainTaskOverview {
  pendingNum?: number
  overdueNotReceivedNum?: number
  processingNum?: number
  overdueNotCompletedNum?: number
  completedNum?: number
}

type Id = string | number

/** A picture that the platform keeps. */
export interface TaskFile {
  url: string
}

export interface TaskDevice {
  deviceId: Id
  deviceName?: string
  /** The serial number. */
  deviceCode?: string
  deviceType?: string
  manufacturerName?: string
  modelName?: string
}

/** An alarm as an object of a task, with the device that it concerns. */
export interface TaskAlarm extends Partial<TaskDevice> {
  alarmId: Id
  title?: string
  /** 0 is the gravest, 3 the least. */
  alarmLevel?: number
  /** "1-1" for an alarm of a device, "1-2" for one of a station. */
  messageDisplayType?: string
}

/** A device to choose for a task. */
export interface ChoosableDevice extends TaskDevice {
  deviceAlarmInfoList?: Pick<TaskAlarm, 'alarmId' | 'title'>[]
}

/** A device that somebody has typed in. */
export type EnteredDevice = TaskDevice & { deviceId: string; deviceType: string }

/** Whether the system generates as it should again after an early warning. */
export interface WarningEvaluation {
  /** "success" when there is one. */
  evaluationStatus?: string
  /** Percent. */
  systemEfficiency?: number | string
  evaluationBeginDate?: string
  evaluationEndDate?: string
  systemEfficiencyStatus?: string
  maintainStatus?: string
}

/** Pictures from before and after some work. */
export interface PhotoGroup<File = TaskFile> {
  id?: string
  groupName?: string
  beforeList?: File[]
  afterList?: File[]
}

export interface FaultRepairContent<File = TaskFile> {
  faultDescription?: string
  faultRepairGroupInfos?: PhotoGroup<File>[]
  solution?: string
  /** kWh, as it was typed. */
  operationalLostElectricity?: string | number | null
  nonOperationalLostElectricity?: string | number | null
  lossRemarks?: string
}

export interface InspectionItemRecord<File = TaskFile> {
  /** The item that was inspected, 10 to 80. */
  type?: string
  /** 10 normal, 20 abnormal. */
  status?: number
  description?: string
  fileList?: File[]
}

export interface RegularInspectionContent<File = TaskFile> {
  inspectionRecords?: InspectionItemRecord<File>[]
  evaluation?: string
}

export interface PowerStationCleaningContent<File = TaskFile> {
  /** Days as "YYYY-MM-DD". */
  cleaningStartTime?: string
  cleaningEndTime?: string
  /** Both days once more. */
  cleanTime?: string[]
  cleaningMethod?: number
  cleaningProcessRecord?: string
  problemRecord?: string
  cleaningGroupInfos?: PhotoGroup<File>[]
}

/** What the platform knows of a day, and what people add to it. Electricity in kWh. */
export interface PvReportContent {
  weather?: string
  dailyE?: number | null
  monthlyEHours?: number | null
  monthlyE?: number | null
  monthlyPlannedE?: number | null
  /** A fraction. */
  monthlyCompletionRate?: number | null
  yearlyE?: number | null
  dailyPowerLoss?: number | string | null
  monthlyPowerLoss?: number | null
  dailyNonMaintenancePowerLoss?: number | string | null
  monthlyNonMaintenancePowerLoss?: number | null
  stationDefects?: string
  workProgress?: string
  safetyManagement?: string
}

export interface MaintainDailyReportContent {
  pvReportContent?: PvReportContent
}

/** What the processor records in the edition that has a form for each type of task. */
export interface TaskContents<File = TaskFile> {
  faultRepairContent?: FaultRepairContent<File>
  regularInspectionContent?: RegularInspectionContent<File>
  powerStationCleaningContent?: PowerStationCleaningContent<File>
  maintainDailyReportContent?: MaintainDailyReportContent
}

/** A maintenance task. In "3.0" the station is called a project here, and its system a station. */
export interface MaintainTask extends TaskContents {
  id: Id
  taskType: number
  taskStatus: number
  /** Who asked for it: 10 somebody, 20 the platform, 30 a plan. */
  taskSource?: number
  /** What it was made from: 10 devices, 20 and 25 an alarm, 30 an early warning. */
  detailedSource?: number
  importanceLevel: number
  plannedCompletionTimeType?: number
  pushMethods?: string[]
  projectId?: Id
  projectName?: string
  stationId: Id
  stationName: string
  /** Who looks at it. */
  loginUserId: Id
  initiateUserId?: Id
  initiateUserName?: string
  initiateRemark?: string
  initiateFiles?: TaskFile[]
  processUserId?: Id
  processUserName?: string
  processRemark?: string
  processFiles?: TaskFile[]
  /** Times as "YYYY-MM-DD HH:mm:ss". */
  initiateTime?: string
  receivingTime?: string
  plannedCompletionTime?: string
  completionTime?: string
  processSeconds?: number
  deviceInfoList?: TaskDevice[]
  deviceAlarmInfoList?: TaskAlarm[]
  maintainTaskDeviceInfos?: EnteredDevice[]
  warningInfo?: { warningType?: string; warningId: Id; occurTime?: string }
  warningEvaluationInfo?: WarningEvaluation
  /** Its station feeds in at high voltage, so there is more to inspect. */
  highVoltageFlag?: boolean
  /** The repair has been assessed. */
  hasCreateAssess?: boolean
}

/** A station, or in "3.0" a system, for which a task can be made. */
export interface TaskStation {
  stationId: Id
  stationName: string
  devices?: Pick<TaskDevice, 'deviceId' | 'deviceName'>[]
}

/** A station of "3.0" with its systems. */
export interface StationWithSystems {
  id: Id
  name: string
  subclass?: { id: Id; name: string }[]
}

export interface ProcessUser {
  userId: Id
  userName: string
}

/** What the platform thinks of a finished repair. */
export interface FaultRepairAssessment {
  assessTime?: string
  epcTenantName?: string
  processUserName?: string
  completionTime?: string
  deviceCount?: number
  /** Hours, as "24h". */
  plannedCompletionTime?: string
  processSeconds?: number
  timeResult?: string
  deviceStatusList?: { count: number; status: number }[]
}

export interface AssessedDevice {
  name?: string
  sn?: string
  manufacturer?: string
  beforeStatus?: number
  afterStatus?: number
  lastAlarmTime?: string
  recovered?: boolean
  alarmMessageList?: { messageTitle?: string; recover?: boolean }[]
  curveData?: DeviceCurveData
}

export interface DeviceCurveData {
  timeValueList?: DevicePowerPoint[]
  keyNodeList?: KeyNode[]
}

export interface DevicePowerPoint {
  dateTime: string
  /** W */
  value?: number | null
}

/** Something that happened in the course of a repair. */
export interface KeyNode {
  dateTime: string
  objectName?: string
  keyName?: string
  key: string
}

/** A device by its serial number. */
export interface LoggedDevice {
  code: string
  name: string
}

/** A record of work that was done at a station. */
export interface DevOpsLogRecord {
  id: string | number
  stationId?: string | number
  stationName?: string
  maintainType?: number
  maintainTypeName?: string
  /** "未解决", "已解决" or, for regular work, "已完成". */
  resolvedStr?: string
  resolved?: boolean
  resolvedDesc?: string
  maintainDesc?: string
  /** By name. */
  creator?: string
  /** Days as "YYYY-MM-DD". */
  startTime?: string
  endTime?: string | null
  pictureKeyList?: string[]
  deviceSimpleInfoList?: LoggedDevice[]
}

/** How much of each kind of work was done this month. */
export interface MonthStatistics {
  showCard: boolean
  troubleShootingCount?: number
  deviceCleanCount?: number
  regularCheckCount?: number
  deviceReplaceCount?: number
  othersCount?: number
}

/** Counts of todos. */
export interface TodoSummary {
  todoCount?: number
  completionCount?: number
}

/** Work that somebody asked for in the older way; its details come with one todo alone. */
export interface TodoItem {
  id: string | number
  /** 0 open, 100 done. */
  status?: number
  /** The viewer may see to it. */
  processEnable?: boolean
  /** Such as "device_clean". */
  taskType?: string
  /** 10 to 40, also as a text. */
  importanceLevel?: number | string
  initiateUserName?: string
  processUserName?: string
  initiateTime?: string
  processSeconds?: number
  alarmToDo?: { stationAlarms?: { stationName?: string; deviceAlarms?: Partial<TaskAlarm>[] }[] }
  normalToDo?: { stationToDos?: { stationName?: string; devices?: Partial<TaskDevice>[] }[] }
  warningToDo?: { stationName?: string }
  itemDescription?: string
  initiatePushMethods?: string[]
  initiateRemark?: string
  initiateImageUrls?: string[]
  processImageUrls?: string[]
  resolveDetail?: string
  toDoWarningEvaluation?: WarningEvaluation
}
