import type { PerWorkspace } from './types'

export type TabId = 'TabHome' | 'TabApplication' | 'TabMessage' | 'TabMine'
export type TabScreen = 'TabHome' | 'StationsPage' | 'Services' | 'Messages' | 'TabMine'

export interface TabSpec {
  /** Names the permission too. */
  id: TabId
  screen: TabScreen
  label: string
}

export interface TabRules {
  tabs: readonly TabSpec[]
  /** These are shown only to users who have the permission of the same name. */
  byPermission: readonly TabId[]
  /** The feature introduction is shown once before the first prompts. */
  introducesFirst: boolean
  toastsPermissionFailure: boolean
  boldSurveyTitle: boolean
}

const home: TabSpec = { id: 'TabHome', screen: 'TabHome', label: '首页' }
const stations: TabSpec = { id: 'TabApplication', screen: 'StationsPage', label: '场站' }
const services: TabSpec = { id: 'TabApplication', screen: 'Services', label: '应用' }
const messages: TabSpec = { id: 'TabMessage', screen: 'Messages', label: '消息' }
const mine: TabSpec = { id: 'TabMine', screen: 'TabMine', label: '我的' }

export const tabs: PerWorkspace<TabRules> = {
  '3.0': {
    tabs: [home, stations, messages, mine],
    byPermission: [],
    introducesFirst: false,
    toastsPermissionFailure: false,
    boldSurveyTitle: false,
  },
  '2.0': {
    tabs: [home, services, messages, mine],
    byPermission: ['TabHome', 'TabApplication', 'TabMessage'],
    introducesFirst: true,
    toastsPermissionFailure: true,
    boldSurveyTitle: true,
  },
}
