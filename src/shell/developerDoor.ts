import { CommonActions, type NavigationContainerRefWithCurrent } from '@react-navigation/native'
import { ENV } from '@/config/environment'
import { type AppEvent, type AppEvents, events } from '@/utils/events'
import type { Workspace } from '@/workspace/types'
import { developerSamples } from './routes/samples'
import { screenNames } from './routes/screens'

/** `tavio` in the console of a development build: opens any screen by name, for tests and for the curious. */
export interface DeveloperDoor {
  open(route: string, params?: object): void
  emit<E extends AppEvent>(event: E, ...data: AppEvents[E]): void
  workspace(): Workspace
}

/** Returns the function that closes it. */
export function openDoor(
  workspace: Workspace,
  container: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>,
) {
  if (ENV !== 'dev') return
  const names = new Set<string>([...screenNames(workspace), ...Object.keys(developerSamples)])
  const door: DeveloperDoor = {
    open(route, params) {
      if (!names.has(route)) throw new Error(`No screen of "${workspace}" is called "${route}".`)
      container.dispatch(CommonActions.navigate(route, params))
    },
    emit: events.emit,
    workspace: () => workspace,
  }
  Object.assign(globalThis, { tavio: door })
  return () => {
    Object.assign(globalThis, { tavio: undefined })
  }
}
