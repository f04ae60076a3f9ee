import type { Loader } from '@/components/page/lazyScreen'
import { atOnce, ownHeader, type ScreenEntry, type ScreenTable } from '@/components/page/screenTable'
import account from '@/pages/account/screens'
import analysis from '@/pages/analysis/screens'
import assets from '@/pages/assets/screens'
import bank from '@/pages/bank/screens'
import bills from '@/pages/bills/screens'
import builds from '@/pages/builds/screens'
import calculation from '@/pages/calculation/screens'
import developer from '@/pages/developer/screens'
import devices from '@/pages/devices/screens'
import home from '@/pages/home/screens'
import messages from '@/pages/messages/screens'
import overview from '@/pages/overview/screens'
import projects from '@/pages/projects/screens'
import reports from '@/pages/reports/screens'
import services from '@/pages/services/screens'
import shared from '@/pages/shared/screens'
import stations from '@/pages/stations/screens'
import tasks from '@/pages/tasks/screens'
import { type RouteName, routeNames, type SharedRoute } from '@/workspace/routes'
import { type TabScreen, tabs } from '@/workspace/tabs'
import type { PerWorkspace, Workspace } from '@/workspace/types'

const session = {
  HHome: { load: () => import('../launch/HHome'), options: ownHeader },
  TabsNavigationCenter: { load: () => import('../tabs/TabsNavigationCenter'), options: ownHeader },
  Home: {
    load: {
      '3.0': () => import('@/pages/home/TabHome/TabHome'),
      '2.0': () => import('@/pages/developer/DemoGallery/DemoGallery'),
    },
  },
  Login: { load: () => import('../login/Login') },
  CodeVerify: { load: () => import('../login/CodeVerify') },
  LoginModal: {
    load: () => import('../login/LoginModal'),
    // An iPhone shows no dialog over a screen that is still sliding in.
    options: { ...atOnce, presentation: 'transparentModal' },
  },
} satisfies ScreenTable

/** What each feature tells of its screens. Those that both workspaces have also load in both. */
export const screens: Record<RouteName | TabScreen, ScreenEntry> &
  Record<SharedRoute, { load: Loader | PerWorkspace<Loader> }> = {
  ...session,
  ...account,
  ...analysis,
  ...assets,
  ...bank,
  ...bills,
  ...builds,
  ...calculation,
  ...developer,
  ...devices,
  ...home,
  ...messages,
  ...overview,
  ...projects,
  ...reports,
  ...services,
  ...shared,
  ...stations,
  ...tasks,
}

export function loaderOf(name: RouteName | TabScreen, workspace: Workspace): Loader {
  // The types ask for each name, but no build does.
  const load = screens[name]?.load
  const loader = typeof load === 'function' ? load : load?.[workspace]
  if (!loader) throw new Error(`No feature names the screen of "${name}" in its screens.ts.`)
  return loader
}

/** All screens of a workspace, tabs first. */
export const screenNames = (workspace: Workspace): (TabScreen | RouteName)[] => [
  ...tabs[workspace].tabs.map(({ screen }) => screen),
  ...routeNames[workspace],
]
