import type { ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  Messages: { load: () => import('./Messages/Messages') },
  MsSetting: { load: () => import('./MsSetting/MsSetting') },
  MsList: {},
  MsDetail: { subject: ['id'] },
  MsStationDetail: { subject: ['stationId', 'notificationId'] },
  SingleDevice: { subject: ['id'] },
  AlarmPage: {},
  AlarmDetail: { subject: ['alarmId', 'id'] },
  AlarmNotification: {},
  EarlyWarningPage: {},
  EarlyWarningDetail: { subject: ['alarmId'] },
  EarlyWarningNotification: {},
  SystemMessageList: { load: () => import('./SystemMessageList/SystemMessageList') },
}
export default screens
