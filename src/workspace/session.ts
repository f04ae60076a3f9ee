import type { PerWorkspace } from './types'

export interface SessionRules {
  /** Stands behind the welcome of the workspace's own login page, except in the shipped build. */
  environmentTag: string
  /** The user's company has bought some of three product apps, and the user works in one of them. */
  productApps: boolean
  /** The workspace's own login page gives way to the one outside the workspaces. */
  loginGivesWay: boolean
  logsRoutes: boolean
}

export const session: PerWorkspace<SessionRules> = {
  '3.0': { environmentTag: 'V3 JSEnv:', productApps: true, loginGivesWay: false, logsRoutes: false },
  '2.0': {
    environmentTag: 'V2 JSEnv:',
    productApps: false,
    loginGivesWay: true,
    logsRoutes: true,
  },
}
