import type { AlarmDetailParams } from './AlarmDetail/AlarmDetail'
import type { AlarmNotificationParams } from './AlarmNotification/AlarmNotification'
import type { AlarmPageParams } from './AlarmPage/AlarmPage'
import type { EarlyWarningDetailParams } from './EarlyWarningDetail/EarlyWarningDetail'
import type { MsDetailParams } from './MsDetail/MsDetail'
import type { MsStationDetailParams } from './MsStationDetail/MsStationDetail'
import type { SingleDeviceParams } from './SingleDevice/SingleDevice'
import type { SystemMessageParams } from './SystemMessageList/SystemMessageList'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      AlarmDetail: AlarmDetailParams
      AlarmNotification: AlarmNotificationParams | undefined
      AlarmPage: AlarmPageParams | undefined
      EarlyWarningDetail: EarlyWarningDetailParams
      MsDetail: MsDetailParams
      MsStationDetail: MsStationDetailParams
      SingleDevice: SingleDeviceParams
      SystemMessageList: SystemMessageParams | undefined
    }
  }
}
