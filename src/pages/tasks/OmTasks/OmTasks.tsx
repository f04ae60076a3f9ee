import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { List } from '@/components/list/List'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { PageContainer } from '@/components/page/PageContainer'
import { useFlush } from '@/hooks/useFlush'
import { useListSearch } from '@/hooks/useListSearch'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { OmTaskCard } from './OmTaskCard'
import { OmTaskHeader } from './OmTaskHeader'
import { conditionsOf, tasksIn } from './taskQuery'

export interface OmTasksParams {
  /** Chosen when the list opens. */
  taskStatus?: readonly number[]
  /** From where the user comes; the list shows all tasks. */
  stationId?: string | number
  stationName?: string
}

/** The maintenance tasks that the user may see. */
export default function OmTasks() {
  const { taskStatus = [] } = useParams<'OmTasks'>()
  const { addPermission } = useWorkspace().tasks
  const navigate = useNavigate()
  const { maintainTask } = useApi()
  const [, loadTasks] = useRequest(maintainTask.index, { parallel: false })
  const [overview, loadOverview] = useLoad(maintainTask.taskOverview)
  const [query, setQuery] = useState(() => tasksIn(taskStatus))
  const conditions = useMemo(() => conditionsOf(query), [query])
  const search = useTaskSearch()

  const mayAdd = !addPermission || checkPermission(addPermission)
  return (
    <PageContainer
      title="运维任务"
      safeAreaShown
      backgroundColor="#F6F8FD"
      safeAreaBgColor={mayAdd ? Colors.white : undefined}
    >
      <OmTaskHeader query={query} onChange={setQuery} overview={overview.data?.data} onSearch={search} />
      <List<MaintainTask>
        pagination
        getData={loadTasks}
        queryConditions={conditions}
        orders={NO_ORDERS}
        refreshTrigger={useFlush()}
        beforeRefresh={loadOverview}
        keyExtractor={keyOf}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => <OmTaskCard task={item} />}
      />
      {mayAdd && (
        <FootBar>
          <FootButton type="primary" onPress={() => navigate('TodoEditor', { editType: 'add' })}>
            新建待办
          </FootButton>
        </FootBar>
      )}
    </PageContainer>
  )
}

function useTaskSearch() {
  const { entry, ...search } = useWorkspace().tasks.search
  return useListSearch(useApi().maintainTask.index, {
    ...search,
    column: 'keyword',
    renderItem: ({ item }) => <OmTaskCard task={item} />,
    reloadsOnReturn: true,
  })
}

const NO_ORDERS = [] as const

const keyOf = ({ id }: MaintainTask) => String(id)

const styles = StyleSheet.create({
  rows: { paddingBottom: 12 },
})
