type Id = string | number

/** What the message centre tells of one category of notices. */
export interface NotificationCategory {
  category?: string
  /** Whether the category holds unread notices. */
  unreadFlag?: boolean
  /** Of the newest notice. */
  occurTime?: string
  appNotificationPayload?: NoticePreview | null
}

/** The newest notice of a category, under the name of its kind. */
export interface NoticePreview {
  /** "3.0" names the station by its alias, "2.0" by its name and tells the level: 0 is the gravest. */
  alarm?: { projectAliasName?: string; alarmLevel?: number; stationName?: string } | null
  todo?: { importanceLevel?: number } | null
  warning?: { warningTypeName?: string; stationName?: string } | null
  /** Its parts are separated by "|". */
  system?: { title?: string } | null
}

/** One notice of a page. */
export interface NotificationRecord {
  notificationId: string | number
  /** True until the notice is read. */
  unreadFlag?: boolean
  /** Holds one record, under the name of the notice's kind. */
  payload?: NoticePayload | null
}

interface NoticePayload extends TaskNoticePayload {
  alarm?: StationAlarmPayload
  warning?: EarlyWarningRecord
  ovikUpgrade?: SystemNoticePayload
}

/** A maintenance task as it was when its notice was sent. */
export interface TaskNoticePayload {
  maintainTask?: {
    taskTypeCode?: number
    importanceLevelCode?: number
    /** Who initiated it. */
    sender?: string
    processor?: string
    sendTime?: string
  }
  /** Names the task. */
  todo?: { todoId?: Id }
}

/** What is wrong at a station. The workspaces tell it in their own words. */
export interface StationAlarmPayload {
  /** Milliseconds since 1970, at times as text; in "2.0" written "YYYY-MM-DD HH:mm:ss". */
  occurTime?: number | string

  /** The station in "3.0". */
  projectId?: Id
  projectAliasName?: string
  /** How long it lasted, in milliseconds. */
  durationTp?: number
  systemAlarmList?: { deviceAlarmList?: { notifyName?: string; exceptionType?: number; deviceName?: string }[] }[]

  /** The station in "2.0". */
  stationId?: Id
  stationName?: string
  exceptionType?: number
  /** 0 is the gravest, 3 the least. */
  alarmLevel?: number | null
  /** Of a task that is made of the alarm. */
  alarmIdWithSuffix?: string
  /** Somebody is to see to it already. */
  todoConverted?: boolean
}

/** What makes up the alarm of a station. */
export interface StationAlarmDetailEntry {
  stationName?: string
  deviceMessageList?: DeviceAlarmMessage[]

  // "2.0" alone
  stationMessage?: { messageTitle?: string } | null
  exceptionType?: number
  faultPersistentMinutes?: number | null
}

/** The alarm of one device. "3.0" tells all in its `messageInfo`. */
export interface DeviceAlarmMessage {
  messageInfo?: DeviceMessageInfo | null
  /** What the alarm made of the device. */
  deviceStatusName?: string
  extraInfo?: { stringNumber?: number | string | null } | null
}

export interface DeviceMessageInfo {
  deviceId?: Id
  deviceName?: string
  /** The device's type. */
  deviceTemplateCode?: string
  /** Written "YYYY-MM-DD HH:mm:ss". */
  occurTimeStr?: string
  /** What is wrong, in "2.0". */
  messageTitle?: string

  /** What is wrong, in "3.0". Alarms of one event have the same code, cause and solution. */
  title?: string
  eventCode?: string | number
  exceptionType?: number
  /** How long it lasted, in milliseconds. */
  durationMills?: number | null
  cause?: string
  solution?: string
}

/** A PV station makes too little of its sun. */
export interface EarlyWarningRecord {
  warningId?: Id
  stationId?: Id
  stationName?: string
  warningTypeName?: string
  /** Written "YYYY-MM-DD HH:mm:ss", as are the times below. */
  occurTime?: string
  /** None while the warning lasts. */
  stopTime?: string | null
  /** How efficient the station is: 0 not enough, 50 well, 100 very. Only with 0 a task can be made of the warning. */
  status?: number
  /** Of the system, as a fraction. */
  performanceRatio?: number | string | null
  /** When it began to make too little, and when that ended. */
  eventOccurDate?: string
  eventRealStopDate?: string
  /** kWh */
  energyLostList?: { typeDescription?: string; lossValue?: number | string | null }[]
}

/** An announcement of the platform. */
export interface SystemNoticePayload {
  platformMessageId?: string | number
  title?: string
  /** In a few words, as plain text. */
  content?: string
  sendTime?: string
}

/** Whether the platform pushes one type of message to a user's phone. */
export interface MessageTypeConfig {
  messageTypeId: string | number
  messageName?: string
  enableSystemPush?: boolean
}

/** The current of PV strings over a stretch of time. */
export interface TagCurveData {
  /** Written "YYYY-MM-DD HH:mm:ss". */
  sectionDate: { beginDateTime: string; endDateTime: string }
  /** From one value to the next. */
  minuteIntervalsNumber?: number | null
  curveTagInfos?: { unitCode?: string; values?: { value?: number | null }[] }[]
}

/** A device alarm in a list. */
export interface AlarmRecord {
  alarmId: Id
  stationId?: Id
  stationName?: string
  /** The part of the station to which the device belongs; "3.0" only. */
  sysId?: Id
  sysName?: string
  deviceName?: string
  /** The device's type. */
  deviceTemplateCode?: string
  deviceTemplateCodeDescription?: string
  /** 0 is the gravest, 3 the least. */
  alarmLevel?: number | null
  title?: string
  /** Written "YYYY-MM-DD HH:mm:ss". */
  occurTime?: string
  /** None while the alarm lasts. */
  recoveryTime?: string | null
  /** Somebody is to see to it already. */
  toDoFlag?: boolean
}

export interface AlarmLevelCount {
  level: number
  count?: number
}

interface AlarmDetailBase {
  stationId?: Id
  stationName?: string
  deviceId?: Id
  deviceName?: string
  deviceTemplateCode?: string
  alarmLevel?: number | null
  /** JSON text; its `picUrlArray` holds addresses of pictures. */
  payload?: string | null
  /** The alarm is about the current of a PV string. */
  curveFlag?: boolean
  extraInfo?: { stringNumber?: number | string | null } | null
  solution?: string
  toDoFlag?: boolean
}

export interface AlarmDetailRecord extends AlarmDetailBase {
  deviceSn?: string
  faultName?: string
  scopeInfluence?: string
  systemId?: Id
  systemName?: string
  occurrenceTime?: string
  /** A text also while the alarm lasts. */
  endTime?: string
  /** 1 while it lasts; 0 and -1 when it is over. */
  status?: number
  description?: string
  possibleReasons?: string
}

export interface AlarmDetailRecordV2 extends AlarmDetailBase {
  deviceCode?: string
  title?: string
  faultPersistentMinutes?: number | null
  exceptionType?: number
  occurTime?: string
  recoveryTime?: string
  recoveredFlag?: boolean
  recoveryNote?: string
  cause?: string
}

/** A message about one device or station. */
export interface MessageRecord {
  id: string | number
  /** 1 a device, 2 a station */
  messageTarget?: number
  /** 1 an alarm, with a cause and a solution; all others have a content and a text */
  messageType?: number
  /** From 0, the gravest, to 3. */
  messageLevel?: number
  title?: string
  /** Of a message about a station. */
  messageTitle?: string
  exceptionType?: number
  stationId?: string | number
  stationName?: string
  deviceCode?: string
  deviceName?: string
  deviceTemplateCode?: string
  /** 0 or 1; together with `recovered` it tells the latest state. */
  status?: number
  recovered?: boolean
  /** Milliseconds since 1970, at times as text. */
  occurTime?: number | string
  occurTimeStr?: string
  recoveryTimeStr?: string
  createTimeStr?: string
  cause?: string
  solution?: string
  content?: string
  messageText?: string
}
