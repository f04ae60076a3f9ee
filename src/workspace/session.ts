import type { PerWorkspace } from './types'

export interface SessionRules {
  /** Stands behind the welcome of the workspace's own login page, except in the shipped build. */
  environmentTag: string
  /** The user's company has bought some of three product apps, and the user works in one of them. */
  productApps: boolean
  /** Milliseconds until the workspace's own login page gives way to the one outside the workspaces. */
  loginGivesWayAfter?: number
  /** After a logout the workspace first shows its own login page. */
  staysAfterLogout: boolean
  logsRoutes: boolean
}

export const session: PerWorkspace<SessionRules> = {
  '3.0': { environmentTag: 'V3 JSEnv:', productApps: true, staysAfterLogout: false, logsRoutes: false },
  '2.0': {
    environmentTag: 'V2 JSEnv:',
    productApps: false,
    loginGivesWayAfter: 3000,
    staysAfterLogout: true,
    logsRoutes: true,
  },
}
