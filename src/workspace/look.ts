import type { PerWorkspace } from './types'

/** Where the components of the two workspaces look or behave differently. */
export interface KitLook {
  pageTitle: { pressable: boolean }
}

export const look: PerWorkspace<KitLook> = {
  '3.0': { pageTitle: { pressable: true } },
  '2.0': { pageTitle: { pressable: false } },
}
