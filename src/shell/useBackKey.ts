import type { NavigationContainerRefWithCurrent } from '@react-navigation/native'
import { useEffect } from 'react'
import { onBackKey } from '@/platform/backKey'

/** The back key closes the screen in front. Navigators hear it on phones only, but browsers have their "back" too. */
export function useBackKey(container: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>) {
  useEffect(
    () =>
      onBackKey(() => {
        if (!container.isReady() || !container.canGoBack()) return false
        container.goBack()
        return true
      }),
    [container],
  )
}
