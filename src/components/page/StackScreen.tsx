import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import { returnByName } from './stack/returnByName'
import { TapGuard } from './stack/TapGuard'

const Stack = createNativeStackNavigator()

interface RouteEntry {
  name: string
  component: ComponentType<object>
  options?: NativeStackNavigationOptions
}

interface StackScreenProps {
  routes: readonly RouteEntry[]
  initialRouteName?: string
  screenOptions?: NativeStackNavigationOptions
}

/** A stack of screens from a table of routes. */
export function StackScreen({ routes, initialRouteName, screenOptions }: StackScreenProps) {
  return (
    <Stack.Navigator
      UNSTABLE_router={returnByName}
      initialRouteName={initialRouteName}
      screenOptions={screenOptions}
      layout={({ state, children }) => <TapGuard state={state}>{children}</TapGuard>}
    >
      {routes.map((route) => (
        <Stack.Screen key={route.name} {...route} />
      ))}
    </Stack.Navigator>
  )
}
