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
  payload?: { ovikUpgrade?: SystemNoticePayload } | null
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
