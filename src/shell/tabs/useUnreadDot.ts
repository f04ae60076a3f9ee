import { useCallback, useEffect, useState } from 'react'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useFlush } from '@/hooks/useFlush'
import { useIsInFront } from '@/hooks/useInFront'
import { useOnReturnToApp } from '@/hooks/useOnReturnToApp'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { events } from '@/utils/events'
import { reasonOf } from '@/utils/failures'

/** Whether unread messages wait. Asked at the start, when the tabs stand and when the user comes back to the app. */
export function useUnreadDot(tabsStand: boolean): boolean {
  const [, loadCategories] = useRequest(useApi().notification.homePages, { parallel: false })
  const toast = useToast()
  const isInFront = useIsInFront()
  const [unread, setUnread] = useState(false)

  const ask = useCallback(async () => {
    const { data } = await loadCategories()
    setUnread(data?.notificationCategories?.some(({ unreadFlag }) => unreadFlag) ?? false)
  }, [loadCategories])
  const refresh = useCallback(
    () =>
      ask().catch((error) => {
        if (isInFront()) toast(reasonOf(error), LONG)
      }),
    [ask, toast, isInFront],
  )

  useEffect(() => {
    void refresh()
    return events.on('UpdateUnreadFlag', setUnread)
  }, [refresh])
  useOnReturnToApp(refresh)
  // Whoever comes back may have read the last ones.
  useUpdateEffect(() => {
    if (unread) ask().catch((error) => console.log('The dot stays:', error))
  }, [useFlush()])

  useEffect(() => {
    if (!tabsStand) return
    const timer = setTimeout(refresh, 400)
    return () => clearTimeout(timer)
  }, [tabsStand, refresh])

  return unread
}
