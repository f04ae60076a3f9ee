/*
 * Lists the platform's announcements and opens one over the page, either by a press on its card or
 * because the params name it. The list hands its rows to receive, which keeps them for later
 * presses and opens the linked notice. useNotice loads the text and marks it as read, then calls
 * refresh, which makes the list load again. Marking all as read ends in the same refresh.
 */
import { useIsFocused } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { ModalWindow } from '@/components/dialog/modal/ModalWindow'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useEvent } from '@/hooks/useEvent'
import { useParams } from '@/hooks/useParams'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import type { NotificationRecord } from '@/services/endpoints/messages.records'
import type { QueryCondition } from '@/services/endpoints/paging'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, Dimension, touchRoom } from '@/theme/index'
import { RenderHtmlComponent } from './RenderHtmlComponent'
import { SystemMessageCard } from './SystemMessageCard'
import { useNotice } from './useNotice'

export interface SystemMessageParams {
  /** The platform's message that is to open at once. */
  id?: string | number
}

/**
 * Shared by the list's condition and the request that marks all as read, so both concern the same
 * messages.
 */
const CATEGORY = 'tavio-ovik-system'
const conditions: readonly QueryCondition[] = [{ column: 'category', matchType: 'Equals', matchValue: CATEGORY }]

/** All of them come at once. */
const SIZE = 1000
/**
 * Constants outside the component, so the list gets the same objects at each render.
 */
const query = { orders: [], pageSize: SIZE }

/** What the platform announces to all its users. */
export default function SystemMessageList() {
  const { notification } = useApi()
  const [, loadPage] = useRequest(notification.index, { parallel: false })
  // Only the change of this value matters to the list; the time is an easy way to a new one.
  const [refreshes, setRefreshes] = useState(0)
  const refresh = () => setRefreshes(Date.now())
  const { visible, notice, open, close, closeSoon } = useNotice(refresh)
  // A tapped notification may open another screen over this one.
  const isInFront = useIsFocused()
  // In a ref since only the handlers read the rows: storing them needs no render.
  const rows = useRef<NotificationRecord[]>([])

  // Each tap on a notification brings new params: it opens its notice once, as soon as the list knows it.
  const link = useParams<'SystemMessageList'>()
  const opened = useRef<SystemMessageParams>(undefined)
  // The link is noted before its notice opens. Reading the notice refreshes the list, which leads
  // back here, and without the note the same notice would open again after each refresh. An empty
  // list returns before that, so the link stays due for a later answer.
  const receive = (found: NotificationRecord[] = []) => {
    rows.current = found
    if (!link.id || opened.current === link || found.length === 0) return
    opened.current = link
    void open(link.id, found)
  }
  // The dependency is the params object if it has an id, and the bare id otherwise. So a second
  // tap on the same notification counts as a change, while params without an id don't.
  useUpdateEffect(refresh, [link.id && link])

  // Rows without a platformMessageId do nothing when pressed.
  const openRow = useEvent((id?: string | number) => {
    if (id !== undefined) void open(id, rows.current)
  })

  // With another screen in front the window is hidden but the notice stays open in useNotice, so
  // it shows again on the return. The window gets empty strings until the notice has come, which
  // RenderHtmlComponent takes as waiting.
  return (
    <PageContainer title="系统通知" headerRight={<ReadAllButton onDone={refresh} />} backgroundColor="#F6F8FD">
      <List<NotificationRecord>
        getData={loadPage}
        pagination
        size={SIZE}
        extraQueryParams={query}
        queryConditions={conditions}
        refreshTrigger={refreshes}
        covered={visible}
        fetchResponse={({ data }) => receive(data?.dataList)}
        keyExtractor={({ notificationId }) => String(notificationId)}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <TouchableOpacity role="button" onPress={() => openRow(item.payload?.ovikUpgrade?.platformMessageId)}>
            <SystemMessageCard data={item} />
          </TouchableOpacity>
        )}
      />
      <ModalWindow visible={visible && isInFront} onRequestClose={close} style={styles.window}>
        <RenderHtmlComponent
          html={{ html: notice?.html ?? '' }}
          title={notice?.title ?? ''}
          onMessageReceived={closeSoon}
        />
      </ModalWindow>
    </PageContainer>
  )
}

/**
 * The list is refreshed only if the request succeeds; a failure is just logged and the cards stay
 * as they are.
 */
function ReadAllButton({ onDone }: { onDone: () => void }) {
  const [, clear] = useRequest(useApi().notification.clear, { parallel: false })
  const readAll = () =>
    clear({ category: CATEGORY }).then(onDone, (error) => console.warn('The notices stay unread:', error))
  return (
    <TouchableOpacity role="button" onPress={readAll} style={touchRoom(10)}>
      <Text style={styles.readAll}>全部已读</Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingTop: Dimension.marginMedium, paddingHorizontal: Dimension.marginMedium },
  window: { backgroundColor: Colors.white },
  readAll: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
