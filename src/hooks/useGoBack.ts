import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'

/** Leaves the screen, unless it is the only one. */
export function useGoBack() {
  const navigation = useNavigation()
  return useCallback(() => {
    if (navigation.canGoBack()) navigation.goBack()
  }, [navigation])
}
