import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native'
import { View } from 'react-native'
import { Toast } from '@/components/dialog/Toast'
import { DEFAULT_SCREEN_OPTIONS } from '@/components/page/DEFAULT_SCREEN_OPTIONS'
import { lazyScreen } from '@/components/page/lazyScreen'
import { StackScreen } from '@/components/page/StackScreen'
import { LandingPage } from './consent/LandingPage'
import { useLaunchState } from './launchState'
import { CodeVerifyPage } from './login/CodeVerifyPage'
import { LoginPage } from './login/LoginPage'
import { useBackKey } from './useBackKey'

const WorkspaceGate = lazyScreen(() => import('./workspace/WorkspaceGate'))

const agreement = {
  name: 'PlatformAgreement',
  component: lazyScreen(() => import('@/pages/account/PlatformAgreement/PlatformAgreement')),
}
const firstLaunch = [{ name: 'LandingPage', component: LandingPage }, agreement]
const loggedOut = [
  { name: 'LoginPage', component: LoginPage },
  { name: 'CodeVerifyPage', component: CodeVerifyPage },
  agreement,
]

/** The only component that lives as long as the app. */
export function AppRoot() {
  const state = useLaunchState()
  switch (state) {
    case 'NotLoaded':
      return <View style={{ flex: 1 }} />
    case 'FirstLaunch':
      return <OutsideStack key={state} routes={firstLaunch} />
    case 'NotLoggedIn':
      return <OutsideStack key={state} routes={loggedOut} />
    case 'AlreadyLoggedIn':
      return <WorkspaceGate />
  }
}

/** Screens before any workspace is open, beginning with the first one. */
function OutsideStack({ routes }: { routes: typeof loggedOut }) {
  const container = useNavigationContainerRef()
  useBackKey(container)
  return (
    <>
      <NavigationContainer ref={container} documentTitle={{ enabled: false }}>
        <StackScreen routes={routes} screenOptions={DEFAULT_SCREEN_OPTIONS} />
      </NavigationContainer>
      <Toast />
    </>
  )
}
