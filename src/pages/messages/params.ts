import type { AlarmDetailParams } from './AlarmDetail/AlarmDetail'
import type { AlarmNotificationParams } from './AlarmNotification/AlarmNotification'
import type { AlarmPageParams } from './AlarmPage/AlarmPage'
import type { MsDetailParams } from './MsDetail/MsDetail'
import type { SingleDeviceParams } from './SingleDevice/SingleDevice'
import type { SystemMessageParams } from './SystemMessageList/SystemMessageList'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      AlarmDetail: AlarmDetailParams
      AlarmNotification: AlarmNotificationParams | undefined
      AlarmPage: AlarmPageParams | undefined
      MsDetail: MsDetailParams
      SingleDevice: SingleDeviceParams
      SystemMessageList: SystemMessageParams | undefined
    }
  }
}
