import type { PerWorkspace } from './types'

export interface ListRules {
  /** A good first page ends the state of failure. */
  clearsFailure: boolean
  /** No next page while a refresh runs. */
  waitsForRefresh: boolean
}

export const list: PerWorkspace<ListRules> = {
  '3.0': { clearsFailure: true, waitsForRefresh: true },
  '2.0': { clearsFailure: false, waitsForRefresh: false },
}
