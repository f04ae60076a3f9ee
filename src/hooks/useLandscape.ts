import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { lockLandscape, lockPortrait } from '@/platform/orientation'

/** Turns the app while the screen is in front. However the user leaves it, the next screen stands upright. */
export function useLandscape() {
  useFocusEffect(
    useCallback(() => {
      lockLandscape()
      return lockPortrait
    }, []),
  )
}
