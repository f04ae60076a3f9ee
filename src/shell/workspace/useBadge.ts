import { useEffect } from 'react'
import { appState } from '@/platform/appState'
import { system } from '@/platform/system'
import { clearBadge } from '@/services/push/badge'
import { appStorage } from '@/store/appStorage'
import { AGREE_PRIVACY_POLICY } from '@/utils/constants'
import { events } from '@/utils/events'

/** Whoever comes back to the app has seen its notifications. On Android nothing is done before the user's consent. */
export function useBadge() {
  useEffect(() => {
    const comeBack = () => {
      console.log('App has come to the foreground!')
      clearBadge()
    }
    const subscriptions = [
      events.on('clearBadge', clearBadge),
      appState.onChange((state, before) => {
        if (state !== 'active' || !['inactive', 'background'].includes(before)) return
        if (system() === 'ios') comeBack()
        else appStorage.load({ key: AGREE_PRIVACY_POLICY }).then(comeBack, () => console.log('No consent yet'))
      }),
    ]
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe()
    }
  }, [])
}
