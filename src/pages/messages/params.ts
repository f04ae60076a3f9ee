import type { SystemMessageParams } from './SystemMessageList/SystemMessageList'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      SystemMessageList: SystemMessageParams | undefined
    }
  }
}
