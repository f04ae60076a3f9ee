import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchEntry } from '@/components/form/SearchEntry'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { useFlush } from '@/hooks/useFlush'
import { useListSearch } from '@/hooks/useListSearch'
import type { NotificationRecord } from '@/services/endpoints/messages.records'
import type { QueryCondition } from '@/services/endpoints/paging'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { EarlyWarningNoticeCard } from './EarlyWarningNoticeCard'

const SEARCH_HINT = '请输入电站名称'

const conditions: readonly QueryCondition[] = [{ column: 'type', matchType: 'Equals', matchValue: 'warning' }]

/** What the platform has told the user of stations that make too little of their sun. */
export default function EarlyWarningNotification() {
  const { index } = useApi().notification
  const [, load] = useRequest(index, { parallel: false })
  const getData = useCallback(() => load({ orders: [], queryConditions: conditions }), [load])
  // A notice that was opened has lost its dot by then.
  const returns = useFlush()
  const search = useListSearch(index, {
    placeholder: SEARCH_HINT,
    column: 'stationName',
    renderItem: ({ item }) => <EarlyWarningNoticeCard notice={item} />,
    extraQueryConditions: conditions,
    reloadsOnReturn: true,
  })
  return (
    <PageContainer title="预警通知" backgroundColor="#F6F8FD">
      <SearchEntry placeholder={SEARCH_HINT} onPress={search} style={styles.search} />
      <List<NotificationRecord>
        getData={getData}
        refreshTrigger={returns}
        keyExtractor={({ notificationId }) => String(notificationId)}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => (
          <View>
            <EarlyWarningNoticeCard notice={item} />
            {item.unreadFlag && <View role="img" aria-label="未读" style={styles.dot} />}
          </View>
        )}
      />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: Colors.white },
  rows: { flexGrow: 1, paddingBottom: 16 },
  dot: {
    position: 'absolute',
    top: 23,
    right: 23,
    width: 7,
    height: 7,
    borderRadius: 3.5,
    backgroundColor: '#EE4B0A',
  },
})
