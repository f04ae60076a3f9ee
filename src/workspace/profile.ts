import { type ClientRules, client } from './client'
import { type HomeLook, home } from './home'
import { type KitLook, look } from './look'
import { type PersonalCentreRules, personal } from './personal'
import { type SearchRules, search } from './search'
import { type SessionRules, session } from './session'
import { type StationRules, station } from './station'
import { type TabRules, tabs } from './tabs'
import { type TaskRules, tasks } from './tasks'
import { type Texts, texts } from './texts'
import type { PerWorkspace, Workspace } from './types'
import { type Units, units } from './units'
import { type Words, words } from './words'

/** All that differs between the two workspaces, as data. Each subject has a file of its own. */
export interface WorkspaceProfile {
  id: Workspace
  client: ClientRules
  texts: Texts
  words: Words
  units: Units
  look: KitLook
  session: SessionRules
  tabs: TabRules
  personal: PersonalCentreRules
  search: SearchRules
  home: HomeLook
  station: StationRules
  tasks: TaskRules
}

function profile(id: Workspace): WorkspaceProfile {
  return {
    id,
    client: client[id],
    texts: texts[id],
    words: words[id],
    units: units[id],
    look: look[id],
    session: session[id],
    tabs: tabs[id],
    personal: personal[id],
    search: search[id],
    home: home[id],
    station: station[id],
    tasks: tasks[id],
  }
}

export const profiles: PerWorkspace<WorkspaceProfile> = { '3.0': profile('3.0'), '2.0': profile('2.0') }
