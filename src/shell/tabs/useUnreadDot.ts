import { useCallback, useEffect, useState } from 'react'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useFlush } from '@/hooks/useFlush'
import { useIsInFront } from '@/hooks/useInFront'
import { useOnReturnToApp } from '@/hooks/useOnReturnToApp'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { shownCategories } from '@/pages/messages/Messages/categories'
import type { NotificationCategory } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { checkPermission } from '@/store/checkPermission'
import { entriesOf } from '@/utils/entriesOf'
import { events } from '@/utils/events'
import { reasonOf } from '@/utils/failures'
import { useWorkspace } from '@/workspace/useWorkspace'

/** Whether unread messages wait. Asked at the start, when the tabs stand and when the user comes back to the app. */
export function useUnreadDot(tabsStand: boolean): boolean {
  const [, loadCategories] = useRequest(useApi().notification.homePages, { parallel: false })
  const workspace = useWorkspace().id
  const toast = useToast()
  const isInFront = useIsInFront()
  /** What the platform has told, or the message centre, whichever came last. */
  const [news, setNews] = useState<boolean | readonly NotificationCategory[]>(false)
  const unread =
    typeof news === 'boolean'
      ? news
      : shownCategories(workspace, news, checkPermission).some(({ unreadFlag }) => unreadFlag)

  const ask = useCallback(async () => {
    const { data } = await loadCategories()
    setNews(entriesOf(data?.notificationCategories))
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
    return events.on('UpdateUnreadFlag', setNews)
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
