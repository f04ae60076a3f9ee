import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { TabScreen } from '@/workspace/tabs'
import type { PerWorkspace, Workspace } from '@/workspace/types'
import Developing from '../Developing'
import { type Loader, lazyScreen } from '../lazyScreen'
import { type RouteName, routeNames, routeOptions } from './routes'
import { developerSamples, type SampleName } from './samples'
import { screens, tabScreens } from './screens'

export interface RouteEntry {
  name: RouteName | SampleName
  component: ComponentType<object>
  options?: NativeStackNavigationOptions
}

const screen = (load?: Loader): ComponentType<object> => (load ? lazyScreen(load) : Developing)

const samples = Object.entries(developerSamples).map(([name, load]) => ({
  name: name as SampleName,
  component: screen(load),
}))

const table = (workspace: Workspace): RouteEntry[] => [
  ...routeNames[workspace].map((name) => ({
    name,
    component: screen(screens[workspace][name]),
    options: routeOptions[name],
  })),
  ...samples,
]

export const routeTables: PerWorkspace<RouteEntry[]> = { '3.0': table('3.0'), '2.0': table('2.0') }

const tabs = (workspace: Workspace): Record<TabScreen, ComponentType<object>> => {
  const tab = (name: TabScreen) => screen(tabScreens[workspace][name])
  return {
    TabHome: tab('TabHome'),
    StationsPage: tab('StationsPage'),
    Services: tab('Services'),
    Messages: tab('Messages'),
    TabMine: tab('TabMine'),
  }
}

export const tabComponents = { '3.0': tabs('3.0'), '2.0': tabs('2.0') }
