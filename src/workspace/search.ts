import type { PerWorkspace } from './types'

export interface SearchRules {
  /** A search list says in its opener's words that nothing was found. */
  warnsOfNothing: boolean
  /** A list that is searched on the phone can show all its rows before a text is typed. */
  canShowAll: boolean
}

export const search: PerWorkspace<SearchRules> = {
  '3.0': { warnsOfNothing: true, canShowAll: true },
  '2.0': { warnsOfNothing: false, canShowAll: false },
}
