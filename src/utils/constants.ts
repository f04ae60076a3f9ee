import { units } from '@/workspace/units'

export const RESPONSE_OK = '00000'
/** The codes by which the platform says that the session has ended. */
export const AUTH_ERROR_1 = 'A0220'
export const AUTH_ERROR_2 = 'Z0100'
export const AUTH_ERROR_3 = 'A0200'

/** How a screen that was opened to pick something ended. */
export enum ResultCodeState {
  Success,
  Fail,
}

// Keys of the persistent storage.
export const LOCALSTORAGE_TOKEN = 'accesstoken'
export const USER_INFO = 'userInfo'
export const TENANTIDENTITY_LIST = 'tenantIdentityList'
export const PERMISSION_LIST = 'permissionList'
export const TENANT_PRODUCT_LIST = 'tenantProductList'
export const CURRENT_PRODUCT_VERSION = 'currentProductVersion'
export const CURRENT_API_HOST = 'currentApiHost'
export const CURRENT_SUPPORT_HOST = 'currentSupportHost'
export const CURRENT_USER_VERSION = 'currentUserVersion'
export const SYSTEM_PUSH_ENABLED = 'systemPushEnabled'
/** Follows the user's id, so that each user of a phone has a flag of their own. */
export const LOGIN_CLICK = 'loginClick'
/** Key, stored text and name of the event alike. */
export const AGREE_PRIVACY_POLICY = 'agreePrivacyPolicy'
/** Plain JSON text, without the record around it that the storage writes. */
export const SHOW_PROFIT_IN_CAPITALINDEX_PAGE = 'show_profit_in_CapitalIndex_page'
export const QUESTIONNAIRE_CLICK = 'questionnaireClick'
export const FIRST_ENTRY = 'firstentry'
/** A plain entry, present once the feature introduction has been shown. */
export const INTRODUCED = 'introduced'
/** The app versions, joined by ",", whose update notes have been shown. */
export const FIRST_UPDATE = 'FIRSTUPDATE'
/** True once the user was asked whether he wants notifications. */
export const NOTIFICATIONS_OFFERED = 'notificationsOffered'

export const UNIT = units['3.0']

export const DECIMAL_PLACE = {
  CAPACITY: 2,
  GENERATE: 2,
  INCOME: 2,
  ENV_CONTRIBUTE: 2,
  POWER: 2,
  IRRADIATE: 2,
  VOLTAGE: 2,
  CURRENT: 2,
  FREQUENCY: 2,
  T: 1,
  WIND_SPEED: 1,
  WIND_DIRECTION: 1,
  ACHIEVEMENT_RATE: 2,
  EQHOUR: 1,
  ONGRID: 2,
  SELFOFUSE: 2,
  IRRADIANCECUMULATE: 2,
  SYSTEMEFFICIENCY: 2,
  WEIGHTEDEPRICE: 6,
} as const

export const DEVICE_TYPE_MAP = {
  Inverter: '逆变器',
  ElectricMeter: '数据采集器（主）',
  BackupElectricMeter: '数据采集器（辅助）',
} as const

/** Attributes that the contract editor leaves out even where the platform demands them. */
export const CONTRACT_NOT_NEED_ATTRIBUTE = ['Alias', 'Address', 'AreaID', 'Longitude', 'Latitude', 'StationElements']

export const CONTRACT_MUST_NEED_ATTRIBUTE = [
  'ElectricitySalesType',
  'InvestmentType',
  'FinishedPowerCapacity',
  'ProductionTime',
  'RoofMaterial',
  'GridLevel',
].map((key) => ({ key, required: true }))

/** Routes whose visits are not reported. */
export const BLACK_LIST = ['HHome', 'Login', 'CodeVerify', 'PlatformAgreement', 'TabsNavigationCenter']

export const OFFLINE_NO_DATA_TIP = '测点已离线，数据仅供参考'

export const STATUS = ['normal', 'abnormal'] as const

export const NOUN_MEANING = {
  DXFD: '等效发电时长指一定周期内，以装机容量百分百运作的效率换算，是衡量发电效率的参考值之一。',
} as const
