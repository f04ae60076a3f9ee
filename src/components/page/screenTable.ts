import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { RouteName } from '@/workspace/routes'
import type { TabScreen } from '@/workspace/tabs'
import type { PerWorkspace } from '@/workspace/types'
import type { Loader } from './lazyScreen'
import type { ReturnRules } from './stack/returnByName'

export interface ScreenEntry extends Omit<ReturnRules, 'isTab'> {
  /** The screen's code; one for each workspace where they are two things. */
  load: Loader | Partial<PerWorkspace<Loader>>
  options?: NativeStackNavigationOptions
}

/** The screens of a feature, by route name. */
export type ScreenTable = { [Name in RouteName | TabScreen]?: ScreenEntry }

export const ownHeader = { headerShown: false } as const
export const atOnce = { headerShown: false, animation: 'none' } as const
/** Leaving asks or reports something, which a swipe from the edge would pass by. */
export const noSwipeBack = { gestureEnabled: false } as const
