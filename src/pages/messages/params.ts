import type { MsDetailParams } from './MsDetail/MsDetail'
import type { SingleDeviceParams } from './SingleDevice/SingleDevice'
import type { SystemMessageParams } from './SystemMessageList/SystemMessageList'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      MsDetail: MsDetailParams
      SingleDevice: SingleDeviceParams
      SystemMessageList: SystemMessageParams | undefined
    }
  }
}
