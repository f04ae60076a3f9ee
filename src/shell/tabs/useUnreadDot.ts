import { useCallback, useEffect, useState } from 'react'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useIsInFront } from '@/hooks/useInFront'
import { useOnReturnToApp } from '@/hooks/useOnReturnToApp'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { events } from '@/utils/events'
import { reasonOf } from '@/utils/failures'

/** Whether unread messages wait. Asked at the start, when the tabs stand and when the user comes back to the app. */
export function useUnreadDot(tabsStand: boolean): boolean {
  const [, loadCategories] = useRequest(useApi().notification.homePages)
  const toast = useToast()
  const isInFront = useIsInFront()
  const [unread, setUnread] = useState(false)

  const refresh = useCallback(async () => {
    try {
      const { data } = await loadCategories()
      setUnread(data?.notificationCategories?.some(({ unreadFlag }) => unreadFlag) ?? false)
    } catch (error) {
      if (isInFront()) toast(reasonOf(error), LONG)
    }
  }, [loadCategories, toast, isInFront])

  useEffect(() => {
    void refresh()
    return events.on('UpdateUnreadFlag', setUnread)
  }, [refresh])
  useOnReturnToApp(refresh)

  useEffect(() => {
    if (!tabsStand) return
    const timer = setTimeout(refresh, 400)
    return () => clearTimeout(timer)
  }, [tabsStand, refresh])

  return unread
}
