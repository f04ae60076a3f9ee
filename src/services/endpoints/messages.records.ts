export interface NotificationCategory {
  /** Whether the category holds unread messages. */
  unreadFlag?: boolean
}

/** The current of PV strings over a stretch of time. */
export interface TagCurveData {
  /** Written "YYYY-MM-DD HH:mm:ss". */
  sectionDate: { beginDateTime: string; endDateTime: string }
  /** From one value to the next. */
  minuteIntervalsNumber?: number | null
  curveTagInfos?: { unitCode?: string; values?: { value?: number | null }[] }[]
}
