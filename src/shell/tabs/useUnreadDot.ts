import { useCallback, useEffect, useState } from 'react'
import { LONG, useToast } from '@/components/dialog/useToast'
import { appState } from '@/platform/appState'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { events } from '@/utils/events'
import { reasonOf } from '@/utils/failures'

/** Whether unread messages wait. Asked at the start, when the tabs stand and when the user comes back to the app. */
export function useUnreadDot(tabsStand: boolean): boolean {
  const [, loadCategories] = useRequest(useApi().notification.homePages)
  const toast = useToast()
  const [unread, setUnread] = useState(false)

  const refresh = useCallback(async () => {
    try {
      const { data } = await loadCategories()
      setUnread(data?.notificationCategories?.some(({ unreadFlag }) => unreadFlag) ?? false)
    } catch (error) {
      toast(reasonOf(error), LONG)
    }
  }, [loadCategories, toast])

  useEffect(() => {
    void refresh()
    const subscriptions = [
      events.on('UpdateUnreadFlag', setUnread),
      appState.onChange((state, before) => {
        if (state === 'active' && before !== 'active') void refresh()
      }),
    ]
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe()
    }
  }, [refresh])

  useEffect(() => {
    if (!tabsStand) return
    const timer = setTimeout(refresh, 400)
    return () => clearTimeout(timer)
  }, [tabsStand, refresh])

  return unread
}
