import { CommonActions, NavigationContainerRefContext, useNavigation } from '@react-navigation/native'
import { useCallback, useContext } from 'react'

export type ScreenName = keyof ReactNavigation.RootParamList

interface NavigateOptions {
  /** Off: the given params replace those of the screen that is returned to. */
  merge?: boolean
}

/**
 * Opens a screen by name. Where it is open already, the screens above it close and it gets the params on top of those
 * that it has. A tab counts as open.
 */
export function useNavigate() {
  const navigation = useNavigation()
  const container = useContext(NavigationContainerRefContext)
  return useCallback(
    (name: ScreenName, params?: object, { merge = true }: NavigateOptions = {}) => {
      const tabFrame = container?.getRootState()?.routes.find(({ state }) => state?.routeNames?.includes(name))
      navigation.dispatch(
        tabFrame
          ? CommonActions.navigate(tabFrame.name, { screen: name, params, merge }, { pop: true })
          : CommonActions.navigate(name, params, { merge, pop: true }),
      )
    },
    [navigation, container],
  )
}
