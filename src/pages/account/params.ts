import type { PlatformAgreementParams } from './PlatformAgreement/PlatformAgreement'
import type { SettingPageParams } from './SettingPage/SettingPage'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      PlatformAgreement: PlatformAgreementParams
      SettingPage: SettingPageParams
    }
  }
}
