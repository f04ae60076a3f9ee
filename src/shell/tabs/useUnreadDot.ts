import { useCallback, useEffect, useState } from 'react'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useFlush } from '@/hooks/useFlush'
import { useIsInFront } from '@/hooks/useInFront'
import { useOnReturnToApp } from '@/hooks/useOnReturnToApp'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { shownCategories } from '@/pages/messages/Messages/categories'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { permits } from '@/store/checkPermission'
import { stores } from '@/store/stores'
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
  const [unread, setUnread] = useState(false)

  const ask = useCallback(async () => {
    const { data } = await loadCategories()
    const { permission } = stores[workspace].getState()
    const rows = shownCategories(workspace, entriesOf(data?.notificationCategories), (id) => permits(permission, id))
    setUnread(rows.some(({ unreadFlag }) => unreadFlag))
  }, [loadCategories, workspace])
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
