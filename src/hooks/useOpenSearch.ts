import { StackActions, useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'

/** Opens a search on top of all screens: what an earlier search has found may lead to the next one. */
export function useOpenSearch() {
  const navigation = useNavigation()
  return useCallback(
    (search: ReactNavigation.RootParamList['SearchList']) =>
      navigation.dispatch(StackActions.push('SearchList', search)),
    [navigation],
  )
}
