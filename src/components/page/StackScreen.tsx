import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { type ComponentType, Fragment, useMemo } from 'react'
import { returnByName } from './stack/returnByName'
import { subjectOf } from './stack/subject'
import { TapGuard } from './stack/TapGuard'

const Stack = createNativeStackNavigator()

export interface RouteEntry {
  name: string
  component: ComponentType<object>
  options?: NativeStackNavigationOptions
  /** The params that tell what the screen is about. */
  subject?: readonly string[]
}

interface StackScreenProps {
  routes: readonly RouteEntry[]
  initialRouteName?: string
  screenOptions?: NativeStackNavigationOptions
}

/** A stack of screens from a table of routes. */
export function StackScreen({ routes, initialRouteName, screenOptions }: StackScreenProps) {
  const router = useMemo(
    () => returnByName(Object.fromEntries(routes.map(({ name, subject }) => [name, subject]))),
    [routes],
  )
  return (
    <Stack.Navigator
      UNSTABLE_router={router}
      initialRouteName={initialRouteName}
      screenOptions={screenOptions}
      layout={({ state, children }) => <TapGuard state={state}>{children}</TapGuard>}
    >
      {routes.map(({ subject, ...route }) => (
        <Stack.Screen
          key={route.name}
          {...route}
          // Opened for another subject, the screen begins anew: nothing of the first may stand under the second's name.
          layout={
            subject &&
            (({ route: { params }, children }) => <Fragment key={subjectOf(subject, params)}>{children}</Fragment>)
          }
        />
      ))}
    </Stack.Navigator>
  )
}
