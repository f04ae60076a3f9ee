import { type ListRules, list } from './list'
import { type KitLook, look } from './look'
import type { PerWorkspace, Workspace } from './types'

/** All that differs between the two workspaces, as data. Each subject has a file of its own. */
export interface WorkspaceProfile {
  id: Workspace
  look: KitLook
  list: ListRules
}

function profile(id: Workspace): WorkspaceProfile {
  return { id, look: look[id], list: list[id] }
}

export const profiles: PerWorkspace<WorkspaceProfile> = { '3.0': profile('3.0'), '2.0': profile('2.0') }
