export interface NotificationCategory {
  /** Whether the category holds unread messages. */
  unreadFlag?: boolean
}
