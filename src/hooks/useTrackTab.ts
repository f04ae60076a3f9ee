import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useAppTracker } from '@/services/tracking/AppTracker'
import type { TabName } from '@/services/tracking/pages'

/** Reports the tab in front each time that the screen comes to the front, and each change of tab while it is there. */
export function useTrackTab(name: TabName) {
  const tracker = useAppTracker()
  useFocusEffect(
    useCallback(() => {
      void tracker.trackScreen(name)
    }, [tracker, name]),
  )
}
