/*
 * Holds which announcement is open and takes it from loading to read. Opening shows an empty
 * window at once, then fills in the text, marks the message as read and calls onRead. Closing
 * aborts the loading of the text, and the CANCELED that may come of it is passed over in silence.
 */
import { useEffect, useRef, useState } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import type { NotificationRecord } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { CANCELED, reasonOf } from '@/utils/failures'

interface Notice {
  title: string
  html: string
}

const UNREADABLE: Notice = { title: '消息', html: '<p>加载失败</p>' }

/** So long the page shows that its button was pressed. */
const CLOSING_MS = 100

/** The body of a notice comes as a JSON text inside the answer. */
function bodyOf(content: unknown): string | undefined {
  // The text "\"<p>Hi</p>\"" gives <p>Hi</p>. An object, an empty string or a missing content,
  // which becomes the unparsable "undefined", all give undefined.
  try {
    const body = JSON.parse(String(content))
    return typeof body === 'string' && body ? body : undefined
  } catch {
    return undefined
  }
}

/** The announcement that is open. With its text it counts as read. */
export function useNotice(onRead: () => void) {
  const { noticeDetail, readMessage } = useApi().notification
  const [, loadDetail, { abort }] = useRequest(noticeDetail, { parallel: false })
  const [, markRead] = useRequest(readMessage)
  const toast = useToast()
  const [visible, setVisible] = useState(false)
  const [notice, setNotice] = useState<Notice>()
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined)
  // A timer still running must not close anything after the component is gone.
  useEffect(() => () => clearTimeout(closing.current), [])

  const open = async (id: string | number, rows: readonly NotificationRecord[]) => {
    // Otherwise the timer of a notice just closed would shut the one that opens now.
    clearTimeout(closing.current)
    setNotice(undefined)
    setVisible(true)
    try {
      const { data } = await loadDetail({ id })
      const row = rows.find(({ payload }) => String(payload?.ovikUpgrade?.platformMessageId) === String(id))
      const html = bodyOf(data?.content)
      // A notice that can't be shown isn't marked as read, either.
      if (!row || !html) return setNotice(UNREADABLE)
      setNotice({ title: row.payload?.ovikUpgrade?.title ?? '', html })
      await markRead({ id: row.notificationId })
      onRead()
    } catch (error) {
      // The user closed it or another request took its place, so there is no failure to tell.
      if (error === CANCELED) return
      toast(reasonOf(error), SHORT)
      // If only the marking failed, the text is already there and stays.
      setNotice((known) => known ?? UNREADABLE)
    }
  }

  const close = () => {
    abort()
    setVisible(false)
  }
  const closeSoon = () => {
    closing.current = setTimeout(close, CLOSING_MS)
  }
  return { visible, notice, open, close, closeSoon }
}
