import type { ComponentType } from 'react'
import { lazyScreen } from '@/components/page/lazyScreen'
import type { RouteEntry } from '@/components/page/StackScreen'
import { routeNames } from '@/workspace/routes'
import { type TabScreen, tabs as tabRules } from '@/workspace/tabs'
import type { PerWorkspace, Workspace } from '@/workspace/types'
import { developerSamples } from './samples'
import { loaderOf, screens } from './screens'

const samples = Object.entries(developerSamples).map(([name, load]) => ({ name, component: lazyScreen(load) }))

const table = (workspace: Workspace): RouteEntry[] => [
  ...routeNames[workspace].map((name) => {
    const { load, ...entry } = screens[name]
    return { ...entry, name, component: lazyScreen(loaderOf(name, workspace)) }
  }),
  ...samples,
]

/** Only those of the tabs that the workspace has. */
const tabs = (workspace: Workspace) =>
  Object.fromEntries(
    tabRules[workspace].tabs.map(({ screen }) => [screen, lazyScreen(loaderOf(screen, workspace))]),
  ) as Record<TabScreen, ComponentType<object>>

export const tabComponents = { '3.0': tabs('3.0'), '2.0': tabs('2.0') }

export const routeTables: PerWorkspace<RouteEntry[]> = {
  // Other screens lead to this tab, also from above a form.
  '3.0': [...table('3.0'), { name: 'StationsPage', component: tabComponents['3.0'].StationsPage, isTab: true }],
  '2.0': table('2.0'),
}
