import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Toast } from '@/components/Toast'
import { LandingPage } from './consent/LandingPage'
import { useLaunchState } from './launch'
import { lazyScreen } from './lazyScreen'
import { CodeVerifyPage } from './login/CodeVerifyPage'
import { LoginPage } from './login/LoginPage'

const Stack = createNativeStackNavigator()
const PlatformAgreement = lazyScreen(() => import('@/pages/account/PlatformAgreement/PlatformAgreement'))
const WorkspaceGate = lazyScreen(() => import('./workspace/WorkspaceGate'))

/** The only component that lives as long as the app. */
export function AppRoot() {
  const state = useLaunchState()
  switch (state) {
    case 'NotLoaded':
      return <View style={{ flex: 1 }} />
    case 'FirstLaunch':
      return (
        <OutsideStack key="first-launch">
          <Stack.Screen name="LandingPage" component={LandingPage} />
          <Stack.Screen name="PlatformAgreement" component={PlatformAgreement} />
        </OutsideStack>
      )
    case 'NotLoggedIn':
      return (
        <OutsideStack key="logged-out">
          <Stack.Screen name="LoginPage" component={LoginPage} />
          <Stack.Screen name="CodeVerifyPage" component={CodeVerifyPage} />
          <Stack.Screen name="PlatformAgreement" component={PlatformAgreement} />
        </OutsideStack>
      )
    case 'AlreadyLoggedIn':
      return <WorkspaceGate />
  }
}

/** Screens before any workspace is open. A new state begins with its first one. */
function OutsideStack({ children }: { children: ReactNode }) {
  return (
    <>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator>{children}</Stack.Navigator>
      </NavigationContainer>
      <Toast />
    </>
  )
}
