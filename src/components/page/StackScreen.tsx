import type { ParamListBase, RouteProp } from '@react-navigation/native'
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { type ComponentType, useMemo } from 'react'
import { heldForm } from './stack/heldForm'
import { type ReturnRules, returnByName } from './stack/returnByName'
import { subjectOf } from './stack/subject'
import { TapGuard } from './stack/TapGuard'
import { upToDate } from './stack/upToDate'

const Stack = createNativeStackNavigator()

export interface RouteEntry extends ReturnRules {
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
  const router = useMemo(() => returnByName(routes), [routes])
  const screens = useMemo(
    () =>
      routes.map(({ name, component, options, subject, isForm }) => ({
        name,
        options,
        component: aboutOne(component, subject),
        layout: isForm ? heldForm : upToDate,
      })),
    [routes],
  )
  return (
    <Stack.Navigator
      UNSTABLE_router={router}
      initialRouteName={initialRouteName}
      screenOptions={screenOptions}
      layout={({ state, children }) => <TapGuard state={state}>{children}</TapGuard>}
    >
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  )
}

interface ScreenProps {
  route: RouteProp<ParamListBase>
}

/**
 * Opened for another subject, the screen begins anew: nothing of the first may stand under the second's name. This
 * happens inside what the navigator itself mounts, since with that the header would lose its title.
 */
function aboutOne(Screen: ComponentType<object>, subject?: readonly string[]): ComponentType<object> {
  if (!subject) return Screen
  const ScreenAboutOne = (props: ScreenProps) => <Screen key={subjectOf(subject, props.route.params)} {...props} />
  return ScreenAboutOne as ComponentType<object>
}
