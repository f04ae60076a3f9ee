import { useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { FilterGroupValue } from '@/components/form/filter/groups'
import { GeneralFilterModal } from '@/components/form/GeneralFilterModal'
import { SearchEntry } from '@/components/form/SearchEntry'
import { List } from '@/components/list/List'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useListSearch } from '@/hooks/useListSearch'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import type { QueryCondition } from '@/services/endpoints/paging'
import type { TodoItem } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, FIGURE_FONT, touchRoom } from '@/theme'
import { MISSING } from '@/utils/number'
import { ImportanceLevelOptions } from '../form/taskCodes'
import { TodoItemCard } from '../todos/TodoItemCard'
import { useTodoTypes } from '../todos/useTodoTypes'

const PEOPLE = '请输入发起人/处理人'

/** All todos that the user sent or got. */
export default function TodoCenter() {
  const navigate = useNavigate()
  const { todo } = useApi()
  const [, loadTodos] = useRequest(todo.todoList, { parallel: false })
  const [summary, loadSummary] = useLoad(todo.summary)
  const counts = summary.data && { todoCount: 0, completionCount: 0, ...summary.data.data }
  const [chosen, setChosen] = useState<readonly FilterGroupValue[]>([])
  const conditions = useMemo(
    () => chosen.map(({ key, value }): QueryCondition => ({ column: key, matchType: 'In', matchValue: value })),
    [chosen],
  )

  const search = useListSearch(todo.todoList, {
    placeholder: PEOPLE,
    column: 'initiateUserName,processUserName',
    renderItem: renderTodo,
  })

  return (
    <PageContainer
      title="待办中心"
      safeAreaShown
      headerRight={() => (
        <Pressable role="link" style={styles.providers} onPress={() => navigate('OmManagement')}>
          <Text style={styles.providersText}>运维商管理</Text>
        </Pressable>
      )}
    >
      <View style={styles.head}>
        <View style={styles.counts}>
          <Count label="待办事件：" count={counts?.todoCount} />
          <Count label="已办事件：" count={counts?.completionCount} />
        </View>
        <View style={styles.search}>
          <SearchEntry placeholder={PEOPLE} onPress={search} style={styles.entry} />
          <GeneralFilterModal filterConfig={useFilterGroups()} defaultValue={chosen} onConfirm={setChosen} />
        </View>
      </View>
      <List<TodoItem>
        pagination
        getData={loadTodos}
        queryConditions={conditions}
        beforeRefresh={loadSummary}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        renderItem={renderTodo}
      />
      <FootBar>
        <FootButton type="primary" onPress={() => navigate('TodoEditor', { editType: 'add' }, { merge: false })}>
          新建待办
        </FootButton>
      </FootBar>
    </PageContainer>
  )
}

const renderTodo = ({ item }: { item: TodoItem }) => <TodoItemCard todo={item} />

function useFilterGroups() {
  const types = useTodoTypes()
  return useMemo(
    () => [
      {
        key: 'status',
        title: '待办状态',
        filterOptions: [
          { label: '待办', value: 0 },
          { label: '已办', value: 100 },
        ],
      },
      {
        key: 'importanceLevel',
        title: '重要等级',
        filterOptions: ImportanceLevelOptions.map(({ label, value }) => ({ label, value: String(value) })),
      },
      {
        key: 'taskType',
        title: '待办类型',
        filterOptions: Object.entries(types).map(([value, label = '']) => ({ label, value })),
      },
    ],
    [types],
  )
}

const Count = ({ label, count = MISSING }: { label: string; count?: number | string }) => (
  <Text style={styles.count}>
    {label}
    <Text style={styles.figure}>{count}</Text>件
  </Text>
)

const styles = StyleSheet.create({
  providers: touchRoom(10),
  providersText: { fontSize: 14, color: Colors.txtLight },
  head: { paddingHorizontal: 16, paddingBottom: 12, backgroundColor: Colors.white },
  counts: { flexDirection: 'row' },
  count: { flex: 1, fontSize: 14, color: Colors.txtDark },
  figure: { fontFamily: FIGURE_FONT, fontSize: 24, color: Colors.txtDark },
  search: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 12 },
  entry: { flex: 1 },
  rows: { paddingBottom: 12 },
})
