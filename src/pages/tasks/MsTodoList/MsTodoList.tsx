import { useNavigation } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import type { FilterGroupValue } from '@/components/form/filter/groups'
import { GeneralFilterModal } from '@/components/form/GeneralFilterModal'
import { NewsList } from '@/components/list/NewsList'
import { PageContainer } from '@/components/page/PageContainer'
import { useNavigate } from '@/hooks/useNavigate'
import { usePress } from '@/hooks/useSend'
import { useTaskOptions } from '@/hooks/useTaskOptions'
import { useTrackTab } from '@/hooks/useTrackTab'
import type { NotificationRecord } from '@/services/endpoints/messages.records'
import type { QueryCondition } from '@/services/endpoints/paging'
import { taskTarget } from '@/services/taskTarget'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { IMPORTANT_LEVEL, TODO_MESSAGE_TABS } from '@/utils/codes/task'
import { TodoCard } from './TodoCard'

const CATEGORY = 'todo'

/** What the user was told of maintenance tasks. */
export default function MsTodoList() {
  const [, loadNotices] = useRequest(useApi().notification.index, { parallel: false })
  const [tab, setTab] = useState('todo')
  const [chosen, setChosen] = useState<readonly FilterGroupValue[]>([])
  const conditions = useMemo(() => conditionsOf(tab === 'completed', chosen), [tab, chosen])
  const open = useOpenTask()
  const [, clear] = useRequest(useApi().notification.clear)
  useTrackTab(tab === 'completed' ? 'MsTodoList-Tab-completed' : 'MsTodoList-Tab-todo')

  const markRead = () => {
    // What is new may stand only in the whole list.
    if (tab === 'completed' || chosen.length > 0) return
    clear({ category: CATEGORY }).catch((reason) => console.warn('The notices stay unread:', reason))
  }

  return (
    <PageContainer
      title="任务通知"
      headerRight={<Filter chosen={chosen} onConfirm={setChosen} />}
      backgroundColor="#F6F8FD"
    >
      <ListTabs tabs={TODO_MESSAGE_TABS} activeKey={tab} onPress={({ key }) => setTab(key)} style={styles.tabs} />
      <NewsList<NotificationRecord>
        key={tab}
        pagination
        getData={loadNotices}
        queryConditions={conditions}
        onSeen={markRead}
        keyExtractor={({ notificationId }) => String(notificationId)}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => <TodoCard data={item} onPress={() => open(item.payload?.todo?.todoId)} />}
      />
    </PageContainer>
  )
}

const conditionsOf = (isSolved: boolean, chosen: readonly FilterGroupValue[]): QueryCondition[] => [
  { column: 'category', matchType: 'Equals', matchValue: CATEGORY },
  { column: 'solved', matchType: 'Equals', matchValue: isSolved },
  ...chosen.map(({ key, value }) => ({ column: key, matchType: 'In', matchValue: value }) as const),
]

interface FilterProps {
  chosen: readonly FilterGroupValue[]
  onConfirm: (chosen: readonly FilterGroupValue[]) => void
}

function Filter({ chosen, onConfirm }: FilterProps) {
  const types = useTaskOptions()
  const groups = useMemo(
    () => [
      { title: '重要等级', key: 'importanceLevel', filterOptions: IMPORTANT_LEVEL },
      { title: '任务类型', key: 'taskType', filterOptions: types },
    ],
    [types],
  )
  return <GeneralFilterModal filterConfig={groups} defaultValue={chosen} onConfirm={onConfirm} />
}

/** A notice does not know how far its task is by now. */
function useOpenTask() {
  const navigation = useNavigation()
  const navigate = useNavigate()
  const [, loadTask] = useRequest(useApi().maintainTask.showDetail)
  const underLoading = useUnderLoading()
  const [, open] = usePress(async (taskId?: string | number) => {
    if (taskId === undefined) return
    const { data } = await underLoading(loadTask({ taskId }))
    // Whoever has gone elsewhere meanwhile is left alone.
    if (!data || !navigation.isFocused()) return
    const { route, params } = taskTarget(taskId, data)
    navigate(route, params, { merge: false })
  })
  return open
}

const styles = StyleSheet.create({
  tabs: { justifyContent: 'space-around', paddingTop: 12, backgroundColor: Colors.white },
  rows: { paddingBottom: 16 },
})
