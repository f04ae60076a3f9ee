export interface JPushConfig {
  appKey: string
  channel: string
  production: boolean
}

export interface AliasResult {
  /** 0 is success. */
  code: number
  sequence: number
  alias?: string
}

export interface PushNotification {
  /** "notificationArrived" or "notificationOpened". */
  notificationEventType: string
  extras?: Record<string, unknown>
}

export interface PushEvents {
  connection: { connectEnable: boolean }
  alias: AliasResult
  notification: PushNotification
}

export interface PushClient {
  setLoggerEnable(enable: boolean): void
  init(config: JPushConfig): void
  /** The id is empty as long as the phone is not registered. */
  getRegistrationID(callback: (answer: { registerID: string }) => void): void
  /** Returns the function that ends it. */
  on<Event extends keyof PushEvents>(event: Event, listener: (data: PushEvents[Event]) => void): () => void
  setAlias(request: { alias: string; sequence: number }): void
  deleteAlias(request: { sequence: number }): void
  setBadge(request: { badge: number; appBadge: number }): void
  clearAllNotifications(): void
}
