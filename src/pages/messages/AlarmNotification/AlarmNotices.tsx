import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FilterGroupValue } from '@/components/form/filter/groups'
import { GeneralFilterModal } from '@/components/form/GeneralFilterModal'
import { SearchEntry } from '@/components/form/SearchEntry'
import { NewsList } from '@/components/list/NewsList'
import { useIsInFront } from '@/hooks/useInFront'
import { useListSearch } from '@/hooks/useListSearch'
import { useParams } from '@/hooks/useParams'
import { useTrackTab } from '@/hooks/useTrackTab'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { appState } from '@/platform/appState'
import type { QueryCondition } from '@/services/endpoints/paging'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { NoticeList } from './noticeLists'
import { pageBehind } from './pageBehind'

const EVERYTHING: FilterGroupValue[] = []

interface Props {
  list: NoticeList
  /** How often the user has come back to it. */
  returns: number
}

/** The notices of one kind, searched and filtered. Once the user has seen their first page, all of them count as read. */
export function AlarmNotices({ list, returns }: Props) {
  const { key, endpoint, conditions, extraQueryParams, filter, placeholder, searched, cleared, keyOf, draw } = list
  useTrackTab(`AlarmNotification-Tab-${key}`)
  const [, load] = useRequest(endpoint, { parallel: false })
  const [, clear] = useRequest(useApi().notification.clear)
  const isInFront = useIsInFront()
  const news = useNews()
  const [listed, setListed] = useState(news)
  const [chosen, setChosen] = useState(EVERYTHING)
  // A filter might hide just what the user was told of.
  useUpdateEffect(() => setChosen(EVERYTHING), [news])
  const queryConditions = useMemo(() => [...conditions, ...chosen.map(conditionOf)], [conditions, chosen])

  const search = useListSearch(endpoint, {
    placeholder,
    column: searched,
    renderItem: ({ item }: { item: object }) => draw(item),
    extraQueryConditions: queryConditions,
    extraQueryParams,
    reloadsOnReturn: true,
  })

  const see = () => {
    setListed(news)
    // Below an alarm that a notification has opened, or behind another app, the list waits for the user's return.
    if (!isInFront() || appState.current() === 'background') return
    // A filter may hide what is new.
    if (chosen.length > 0) return
    for (const category of cleared) clear({ category }).catch((error) => console.log('The notices stay unread:', error))
  }

  return (
    <>
      <View style={styles.search}>
        <SearchEntry placeholder={placeholder} onPress={search} style={styles.entry} />
        <GeneralFilterModal filterConfig={filter} defaultValue={chosen} onConfirm={setChosen} />
      </View>
      <NewsList<object>
        pagination
        getData={load}
        queryConditions={queryConditions}
        extraQueryParams={extraQueryParams}
        refreshTrigger={returns + news}
        // What is new stands at the top.
        beginsAnew={news > listed}
        onSeen={see}
        keyExtractor={(row) => String(keyOf(row))}
        style={styles.list}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => draw(item)}
      />
    </>
  )
}

/** Counts the tapped notifications that open nothing but this list: what they tell of is new in it. */
function useNews() {
  const link = useParams<'AlarmNotification'>()
  const workspace = useWorkspace().id
  const [news, setNews] = useState(0)
  useUpdateEffect(() => {
    if (!pageBehind(link, workspace)) setNews((before) => before + 1)
  }, [link])
  return news
}

const conditionOf = ({ key, value }: FilterGroupValue): QueryCondition => ({
  column: key,
  matchType: 'In',
  matchValue: value,
})

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.white,
  },
  entry: { flex: 1 },
  list: { backgroundColor: '#F6F8FD' },
  rows: { flexGrow: 1, paddingBottom: 16 },
})
