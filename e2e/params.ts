import type { ScreenName } from '@/hooks/useNavigate'
import { screens, tabScreens } from '@/shell/routes/screens'
import type { Workspace } from '@/workspace/types'
import type { Account } from './support'

/** What screens cannot do without, for whoever just wants to see them. The simulated stations are 10001 and on. */
export const usualParams: { [Name in ScreenName]?: ReactNavigation.RootParamList[Name] } = {}

/** They begin or end a session; journeys of their own follow them. */
const ofTheSession = ['HHome', 'TabsNavigationCenter', 'Login', 'CodeVerify', 'LoginModal']

/** For each workspace an account that may open all its screens. */
export const visitors: Record<Workspace, Account> = { '3.0': 'owner', '2.0': 'partner' }

export const screensOf = (workspace: Workspace) =>
  [...Object.keys(tabScreens[workspace]), ...Object.keys(screens[workspace])].filter(
    (name) => !ofTheSession.includes(name),
  ) as ScreenName[]
