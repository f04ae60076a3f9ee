import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { RouteName } from '@/workspace/routes'
import type { TabScreen } from '@/workspace/tabs'
import type { PerWorkspace } from '@/workspace/types'
import type { Loader } from './lazyScreen'

export interface ScreenEntry {
  /** The screen's code; one for each workspace where they are two things. */
  load: Loader | Partial<PerWorkspace<Loader>>
  options?: NativeStackNavigationOptions
  /**
   * The params that tell what the screen is about, such as a station. Opened for another one while it is still open
   * below, it forgets all that it had of the first.
   */
  subject?: readonly string[]
  /** The user writes something here that is not saved yet: what a notification opens comes on top of it. */
  isForm?: boolean
}

/** The screens of a feature, by route name. */
export type ScreenTable = { [Name in RouteName | TabScreen]?: ScreenEntry }

export const ownHeader = { headerShown: false } as const
export const atOnce = { headerShown: false, animation: 'none' } as const
/** Leaving asks or reports something, which a swipe from the edge would pass by. */
export const noSwipeBack = { gestureEnabled: false } as const
