import type { PerWorkspace } from './types'

/** How the workspaces differ towards the platform. */
export interface ClientRules {
  /** Calls go to the host that serves the user; otherwise to the one that the build names. */
  followsUserHost: boolean
  /** The platform is told in which product app the user works. */
  namesProductApp: boolean
  /** The token is dropped at once when the platform ends the session. */
  dropsEndedToken: boolean
  /** An empty permission list of a station gives way to the user's own. */
  replacesEmptyPermissions: boolean
  log: { title: string; params: boolean }
}

export const client: PerWorkspace<ClientRules> = {
  '3.0': {
    followsUserHost: true,
    namesProductApp: true,
    dropsEndedToken: true,
    replacesEmptyPermissions: false,
    log: { title: 'Network Response', params: true },
  },
  '2.0': {
    followsUserHost: false,
    namesProductApp: false,
    dropsEndedToken: false,
    replacesEmptyPermissions: true,
    log: { title: 'Network Response v2', params: false },
  },
}
