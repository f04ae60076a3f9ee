import iconLogo from '@/assets/img/brand/icon-logo.png'
import lightBg from '@/assets/img/brand/lightBg.png'
import loginBg from '@/assets/img/brand/login-bg.png'
import monitorLogo from '@/assets/img/brand/monitor-logo.png'
import monitorLogoGrey from '@/assets/img/brand/monitor-logo-grey.png'
import headerBg from '@/assets/img/brand/newheaderbg.png'
import personHeaderBg from '@/assets/img/brand/personHeaderBackgroundImg.png'
import qxrBg from '@/assets/img/brand/qxr-bg.png'
import qxrFooter from '@/assets/img/brand/qxr-footer.png'
import qxrLightBg from '@/assets/img/brand/qxr-light-bg.png'
import qxrLoginBg from '@/assets/img/brand/qxr-login-bg.png'
import qxrLogo from '@/assets/img/brand/qxr-logo.png'
import qxrPersonHeaderBg from '@/assets/img/brand/qxr-personHeaderBackgroundImg.png'
import qxrStationDetailHeaderBg from '@/assets/img/brand/qxr-station-detail-header-bg.png'
import qxrStone from '@/assets/img/brand/qxr-stone.png'
import qxrStoneGrey from '@/assets/img/brand/qxr-stone-grey.png'
import stationDetailHeaderBg from '@/assets/img/brand/station-detail-header-bg.png'
import tavioLogo from '@/assets/img/brand/tavio-logo.png'
import profit from '@/assets/img/tabs/profit.png'
import qxrProfit from '@/assets/img/tabs/qxr-profit.png'
import { brandName } from './brandName'

const lumora = {
  isTavio: true,
  isQXR: false,
  /** The edition whose maintenance tasks are written in typed sections. */
  isTamsu: false,
  loginBg,
  /** Behind the pages that ask for an SMS code. */
  verifyCodeBg: lightBg,
  homeTabActiveIcon: profit,
  aboutMeLogo: tavioLogo,
  /** Behind the head of lists and detail pages. */
  headerImg: headerBg,
  stationDetailHeaderBg,
  logoIconUrl: iconLogo,
  footerTxt: '开创智慧能源新时代',
  stoneBg: monitorLogo,
  stoneGreyBg: monitorLogoGrey,
  personHeaderBackgroundImg: personHeaderBg,
  /** Names of pages below `protocolUrl`. */
  platformServiceAgreement: 'platformServiceAgreement',
  PrivacyPolicy: 'PrivacyPolicy',
  loginWelcome: 'login/welcome',
}

export type BrandConfig = Readonly<typeof lumora>

const brands: Readonly<Record<string, BrandConfig>> = {
  lumora,
  qxr: {
    isTavio: false,
    isQXR: true,
    isTamsu: false,
    loginBg: qxrLoginBg,
    verifyCodeBg: qxrLightBg,
    homeTabActiveIcon: qxrProfit,
    aboutMeLogo: qxrLogo,
    headerImg: qxrBg,
    stationDetailHeaderBg: qxrStationDetailHeaderBg,
    logoIconUrl: qxrFooter,
    footerTxt: 'Orvane',
    stoneBg: qxrStone,
    stoneGreyBg: qxrStoneGrey,
    personHeaderBackgroundImg: qxrPersonHeaderBg,
    platformServiceAgreement: 'qxrplatformServiceAgreement',
    PrivacyPolicy: 'qxrprivacyPolicy',
    loginWelcome: 'login/welcomeQxr',
  },
  tamsu: { ...lumora, isTavio: false, isTamsu: true },
}

/** The brand under which this build appears. */
export const configAssets = brands[brandName] ?? lumora
