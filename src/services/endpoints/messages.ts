import type {
  AlarmDetailRecord,
  AlarmLevelCount,
  AlarmRecord,
  EarlyWarningRecord,
  MessageRecord,
  MessageTypeConfig,
  NotificationCategory,
  NotificationRecord,
  StationAlarmDetailEntry,
  TagCurveData,
} from './messages.records'
import type { PageResult } from './paging'
import { get, post, put } from './types'

/** Device alarms. */
export const alarmStatic = {
  prefix: '/api/varn-tavio-app',
  count: get<{ levelDataList?: AlarmLevelCount[] }>('v1/alarms/devices/count'),
  index: post<PageResult<AlarmRecord>>('v2/alarms/devices/page'),
  maintainTask: post('v1/maintain_task/page'),
  show: get<AlarmDetailRecord>('v2/alarms/devices/{alarmId}'),
  curves: get<TagCurveData>('v1/alarms/devices/{deviceId}/tags/curves'),
  relieve: put<void>('v1/alarms/{alarmId}/relieve'),
  batch: put<void>('v1/alarms/relieve/batch'),
}

/** Early warnings. */
export const warning = {
  prefix: '/api/varn-tavio-app',
  alternative: post('v1/warning/alternative'),
  show: get<EarlyWarningRecord>('v1/warning/detail/{warningId}'),
  index: post<PageResult<EarlyWarningRecord>>('v1/warning/page'),
}

/** Warning messages. */
export const message = {
  prefix: '/api/varn-tavio-app/',
  messageDetail: get<MessageRecord>('v1/message/warning/{id}'),
  messageList: post('v1/message/warnings/page'),
  latest: get<{ dataList?: MessageRecord[] }>('v1/message/device/{code}/warnings'),
  stationMessageList: post<PageResult<MessageRecord>>('v5/message/warnings/page'),
  stationMessageDetail: get<{ dataList?: StationAlarmDetailEntry[] }>('v5/message/warnings/station/detail/{id}'),
}

/** Station notifications. */
export const messageV2 = {
  prefix: '/api/varn-v2-tavio-app/',
  stationMessageList: post<PageResult<NotificationRecord>>('notification/v1/page'),
  stationMessageDetail: get<{ dataList?: StationAlarmDetailEntry[] }>('notification/v1/warnings/station/detail/{id}'),
}

/** Push message settings. */
export const messageConvert = {
  prefix: '/api/varn-message-convert/',
  allMessage: get('message/all_info'),
  allConfig: get<{ dataList?: MessageTypeConfig[] }>('message/all_config'),
  /** Turns the push of a type on when it is off, and off when it is on. */
  updateConfig: put<Pick<MessageTypeConfig, 'enableSystemPush'>>('message/update/config'),
  messageList: post('message/page/{message_type_id}'),
}

/** Notices. */
export const notification = {
  prefix: '/api/varn-tavio-app',
  homePages: get<{ notificationCategories?: NotificationCategory[] }>('v1/notification/home_pages'),
  index: post<PageResult<NotificationRecord>>('v1/notification/page'),
  unReadById: put<void>('v1/notification/unread/clear/{id}'),
  clear: put<void>('v1/notification/{category}/unread/clear'),
  devices: post<PageResult<AlarmRecord>>('v1/notification/devices/page'),
  /** The HTML of an announcement, as a JSON text. */
  noticeDetail: get<{ content?: string }>('v1/notification/{id}'),
  readMessage: put<void>('v1/notification/unread/clear/{id}'),
}
