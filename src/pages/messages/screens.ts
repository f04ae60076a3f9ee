import type { ScreenTable } from '@/components/page/screenTable'

const screens = {
  Messages: { load: () => import('./Messages/Messages') },
  MsSetting: { load: () => import('./MsSetting/MsSetting') },
  MsList: { load: () => import('./MsList/MsList') },
  MsDetail: { load: () => import('./MsDetail/MsDetail'), subject: ['messageId'] },
  MsStationDetail: {
    load: {
      '3.0': () => import('./MsStationDetail/MsStationDetail'),
      '2.0': () => import('@v2/pages/messages/MsStationDetail/MsStationDetail'),
    },
    subject: ['stationId', 'notificationId'],
  },
  SingleDevice: { load: () => import('./SingleDevice/SingleDevice'), subject: ['thingCode'] },
  AlarmPage: { load: () => import('./AlarmPage/AlarmPage') },
  AlarmDetail: { load: () => import('./AlarmDetail/AlarmDetail'), subject: ['alarmId'] },
  AlarmNotification: { load: () => import('./AlarmNotification/AlarmNotification') },
  EarlyWarningPage: { load: () => import('./EarlyWarningPage/EarlyWarningPage') },
  EarlyWarningDetail: { load: () => import('./EarlyWarningDetail/EarlyWarningDetail'), subject: ['alarmId'] },
  EarlyWarningNotification: { load: () => import('./EarlyWarningNotification/EarlyWarningNotification') },
  SystemMessageList: { load: () => import('./SystemMessageList/SystemMessageList') },
} satisfies ScreenTable
export default screens
