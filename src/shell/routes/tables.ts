import type { ComponentType } from 'react'
import { type Loader, lazyScreen } from '@/components/page/lazyScreen'
import type { RouteEntry } from '@/components/page/StackScreen'
import { routeNames } from '@/workspace/routes'
import type { TabScreen } from '@/workspace/tabs'
import type { PerWorkspace, Workspace } from '@/workspace/types'
import Developing from '../Developing'
import { developerSamples } from './samples'
import { loaderOf, screens } from './screens'

const screen = (load?: Loader): ComponentType<object> => (load ? lazyScreen(load) : Developing)

const samples = Object.entries(developerSamples).map(([name, load]) => ({ name, component: screen(load) }))

const table = (workspace: Workspace): RouteEntry[] => [
  ...routeNames[workspace].map((name) => {
    const { options, subject, isForm } = screens[name] ?? {}
    return { name, component: screen(loaderOf(screens[name], workspace)), options, subject, isForm }
  }),
  ...samples,
]

export const routeTables: PerWorkspace<RouteEntry[]> = { '3.0': table('3.0'), '2.0': table('2.0') }

const tabs = (workspace: Workspace): Record<TabScreen, ComponentType<object>> => {
  const tab = (name: TabScreen) => screen(loaderOf(screens[name], workspace))
  return {
    TabHome: tab('TabHome'),
    StationsPage: tab('StationsPage'),
    Services: tab('Services'),
    Messages: tab('Messages'),
    TabMine: tab('TabMine'),
  }
}

export const tabComponents = { '3.0': tabs('3.0'), '2.0': tabs('2.0') }
