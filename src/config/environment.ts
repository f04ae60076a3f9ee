import { isBrowser, system } from '@/platform/system'
import type { PerWorkspace } from '@/workspace/types'

/** Where the platform is. A build names the hosts by settings; `checkSettings.cjs` sees to it that none is missing. */
export interface EnvConfig {
  /** Scheme and name, without a slash at the end. In "3.0" the host that serves the user. */
  host: string
  /** The support web apps. In "3.0" those of the user's host. */
  supportHost: string
  /** Ends in "/static". */
  readonly staticHost: string
  /** The name of an agreement page is put directly behind it. */
  readonly protocolUrl: string
  /** The satisfaction survey, a page of an outside service. */
  readonly questionnaireUrl: string
  /** The broker that receives the page views. */
  readonly mqttUri: string
  /** Answers the endpoints marked `mock`, in environments that have such a server. */
  readonly mockHost?: string
}

/** "dev", "test", "preprod" or "prod"; "2.0" also knows "beta-test" and "beta-poc". */
export const ENV = process.env.EXPO_PUBLIC_APP_ENV || (__DEV__ ? 'dev' : 'prod')

/** An Android emulator knows the computer by a number, iOS's simulator as its own. */
const computer = system() === 'android' ? '10.0.2.2' : 'localhost'
/** Without settings the simulated platform, which is all hosts in one. It serves the browser's page too. */
const host = process.env.EXPO_PUBLIC_API_HOST || (isBrowser ? window.location.origin : `http://${computer}:4300`)
const mqttHost = process.env.EXPO_PUBLIC_MQTT_HOST
const mqttScheme = process.env.EXPO_PUBLIC_MQTT_SCHEME || 'mqtt'
const mqttPort = process.env.EXPO_PUBLIC_MQTT_PORT || '1883'

const common: EnvConfig = {
  host,
  supportHost: process.env.EXPO_PUBLIC_SUPPORT_HOST || host,
  staticHost: `${process.env.EXPO_PUBLIC_STATIC_HOST || host}/static`,
  protocolUrl: `${process.env.EXPO_PUBLIC_PROTOCOL_HOST || host}/protocol_h5/#/`,
  questionnaireUrl: process.env.EXPO_PUBLIC_QUESTIONNAIRE_URL || `${host}/questionnaire`,
  mqttUri: mqttHost ? `${mqttScheme}://${mqttHost}:${mqttPort}` : `${host.replace(/^http/, 'ws')}/mqtt`,
  mockHost: ['dev', 'beta-test', 'beta-poc'].includes(ENV) ? process.env.EXPO_PUBLIC_MOCK_HOST : undefined,
}

/**
 * "3.0" changes its hosts while the app runs: to the user's at login and back at the end of the session.
 * "2.0" never does, so its record holds the hosts of the build.
 */
export const environments: PerWorkspace<EnvConfig> = {
  '3.0': { ...common },
  '2.0': { ...common, host: process.env.EXPO_PUBLIC_API_HOST_V2 || host },
}

/** The outside service that finds places and knows all cities. */
export const AmapApi = {
  host: process.env.EXPO_PUBLIC_AMAP_HOST || `${host}/v3`,
  place: '/place/text',
  district: '/config/district',
}
export const AMAP_KEY = process.env.EXPO_PUBLIC_AMAP_KEY ?? ''

/** The portal to which the codes on device labels lead, by name alone. */
export const DEVICE_LABEL_HOST = process.env.EXPO_PUBLIC_DEVICE_LABEL_HOST || 'label.example'

/** The account with which the component samples try a login. */
export const DEMO_LOGIN_ACCOUNT = process.env.EXPO_PUBLIC_DEMO_LOGIN_ACCOUNT ?? ''
export const DEMO_LOGIN_PASSWORD = process.env.EXPO_PUBLIC_DEMO_LOGIN_PASSWORD ?? ''

console.log('Current App ENV----------------------------:', ENV)
