import { useNavigation, useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { type ScreenName, useNavigate } from './useNavigate'

/** Returns to the screen below, with what was picked as its param of the given name. */
export function useHandBack() {
  const navigation = useNavigation()
  const { key } = useRoute()
  const navigate = useNavigate()
  return useCallback(
    (name: string, picked: unknown) => {
      const { routes = [] } = navigation.getState() ?? {}
      const below = routes[routes.findIndex((route) => route.key === key) - 1]
      if (below) navigate(below.name as ScreenName, { [name]: picked })
    },
    [navigation, key, navigate],
  )
}
