import type { PerWorkspace } from '@/workspace/types'
import * as account from './account'
import * as analysis from './analysis'
import * as assets from './assets'
import * as bank from './bank'
import * as bills from './bills'
import * as builds from './builds'
import * as calculation from './calculation'
import * as devices from './devices'
import * as home from './home'
import * as messages from './messages'
import * as monitoring from './monitoring'
import * as profit from './profit'
import * as projects from './projects'
import * as reports from './reports'
import * as stations from './stations'
import * as supplement from './supplement'
import * as tasks from './tasks'
import type { EndpointGroup } from './types'
import * as v2 from './v2'

/** As the platform publishes them. */
export const published = {
  ...account,
  ...analysis,
  ...assets,
  ...bank,
  ...bills,
  ...builds,
  ...calculation,
  ...devices,
  ...home,
  ...messages,
  ...monitoring,
  ...profit,
  ...projects,
  ...reports,

  ...stations,
  ...tasks,
}

const groupsOf3 = { ...published, ...supplement }

const groupsOf2 = {
  auth: account.auth,
  addUser: account.addUser,
  tenant: account.tenant,
  tenants: account.tenants,
  manager: account.manager,
  suggestion: account.suggestion,
  appVersion: home.appVersion,
  tabHome: home.tabHome,
  maintainDuverAveri: home.maintainDuverAveri,
  nearlyGrid: stations.nearlyGrid,
  singleStationInfo: stations.singleStationInfo,
  stationProcess: stations.stationProcess,
  stationDetail: stations.stationDetail,
  general: stations.general,
  theories: monitoring.theories,
  v4devices: devices.v4devices,
  deviceDetail: devices.deviceDetail,
  series: devices.series,
  fault: devices.fault,
  warning: messages.warning,
  message: messages.message,
  messageConvert: messages.messageConvert,
  notification: messages.notification,
  todos: tasks.todos,
  maintainTask: tasks.maintainTask,
  devOpsLog: tasks.devOpsLog,
  devOpsBriefly: tasks.devOpsBriefly,
  asset: assets.asset,
  assets: assets.assets,
  assetsList: assets.assetsList,
  assetsFile: assets.assetsFile,
  stationinfo: assets.stationinfo,
  apr: assets.apr,
  bills: bills.bills,
  accountBill: bills.accountBill,
  electrovalence: bills.electrovalence,
  revenueAnalysis: profit.revenueAnalysis,
  ...bank,
  efficiency: analysis.efficiency,
  powerFactor: analysis.powerFactor,
  power: analysis.power,
  stationMaintain: analysis.stationMaintain,
  demandQuery: analysis.demandQuery,
  investmentReturn: analysis.investmentReturn,
  ...builds,
  ...calculation,
  ...projects,
  ...reports,

  ...v2,
}

export const groups = { '3.0': groupsOf3, '2.0': groupsOf2 } satisfies PerWorkspace<Record<string, EndpointGroup>>

type Groups = typeof groups

/** A group that the workspaces hold in two versions: what only one of them has may be missing. */
type OfEither<A, B> = [A, B] extends [B, A]
  ? A
  : { [Key in keyof A & keyof B]: A[Key] | B[Key] } & { [Key in Exclude<keyof A, keyof B>]?: A[Key] } & {
      [Key in Exclude<keyof B, keyof A>]?: B[Key]
    }

/** The endpoints as a screen names them, whichever workspace it stands in. */
export type Api = {
  [Name in keyof Groups['3.0']]: Name extends keyof Groups['2.0']
    ? OfEither<Groups['3.0'][Name], Groups['2.0'][Name]>
    : Groups['3.0'][Name]
}

/**
 * A screen of "2.0" may name groups of "3.0" too: one that stands under another name in "2.0" is called all the same,
 * and a call of any other is refused before it is sent.
 */
export const api: PerWorkspace<Api> = { '3.0': groups['3.0'], '2.0': { ...groups['3.0'], ...groups['2.0'] } }
