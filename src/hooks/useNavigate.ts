import { CommonActions, useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'

export type ScreenName = keyof ReactNavigation.RootParamList

interface NavigateOptions {
  /** Off: the given params replace those of the screen that is returned to. */
  merge?: boolean
}

/** Opens a screen, or returns to it, when its name is only known at run time. */
export function useNavigate() {
  const navigation = useNavigation()
  return useCallback(
    <Name extends ScreenName>(name: Name, params?: ReactNavigation.RootParamList[Name], options?: NavigateOptions) =>
      navigation.dispatch(CommonActions.navigate(name, params, options)),
    [navigation],
  )
}
