import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import type { ScreenName } from '@/hooks/useNavigate'
import { screenNames } from '@/shell/routes/screens'
import type { Workspace } from '@/workspace/types'
import type { Account as Person } from '../simulator/world/people'
import type { Station } from '../simulator/world/stations'
import type { World } from '../simulator/world/world'
import { type Account, personIn } from './support'

/** Somebody who just wants to see the screens, and what there is for them. */
export interface Visit {
  workspace: Workspace
  world: World
  account: Person
  /** The stations that the visitor may see. */
  stations: readonly Station[]
}

/** What the screens of a feature cannot do without. Ids come from the world: no fixed number lasts. */
export type SampleParams = (visit: Visit) => { [Name in ScreenName]?: object }

const features = readdirSync(join(__dirname, 'params')).map(
  (file) => (require(join(__dirname, 'params', file)) as { default: SampleParams }).default,
)

/** The params of all screens for a visitor. */
export function sampleParams(world: World, visitor: Account): { [Name in ScreenName]?: object } {
  const account = personIn(world, visitor)
  const visit = { workspace: account.workspace, world, account, stations: world.stationsOf(account) }
  return Object.assign({}, ...features.map((paramsOf) => paramsOf(visit)))
}

/** They begin or end a session; journeys of their own follow them. */
const ofTheSession = ['HHome', 'TabsNavigationCenter', 'Login', 'CodeVerify', 'LoginModal']

/** For each workspace an account that may open all its screens. */
export const visitors: Record<Workspace, Account> = { '3.0': 'owner', '2.0': 'partner' }

/** What a user can open during a session. */
export const screensOf = (workspace: Workspace) => screenNames(workspace).filter((name) => !ofTheSession.includes(name))
