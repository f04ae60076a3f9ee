import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { GeneralFilterModal } from '@/components/form/GeneralFilterModal'
import { SearchEntry } from '@/components/form/SearchEntry'
import { TaskTiles } from '@/components/task/TaskTiles'
import { useTaskOptions } from '@/hooks/useTaskOptions'
import type { MaintainTaskOverview } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { filterGroups, type TaskQuery, tasksIn, withFilter } from './taskQuery'

interface Props {
  query: TaskQuery
  onChange: (query: TaskQuery) => void
  overview?: MaintainTaskOverview
  onSearch: () => void
}

/** What an answer leaves out there is none of. */
const NO_TASKS = { pendingNum: 0, processingNum: 0, completedNum: 0 } satisfies MaintainTaskOverview

/** Which tasks are listed, and how many there are. */
export function OmTaskHeader({ query, onChange, overview, onSearch }: Props) {
  const { search } = useWorkspace().tasks
  const types = useTaskOptions()
  const groups = useMemo(() => filterGroups(query.taskStatus, types), [query.taskStatus, types])
  const chosen = Object.entries(query).map(([key, value]) => ({ key, value: [...value] }))
  return (
    <View style={styles.header}>
      <TaskTiles
        overview={overview && { ...NO_TASKS, ...overview }}
        chosen={query.taskStatus}
        onSelect={({ type, taskStatus }) => onChange(tasksIn(query.taskStatus.includes(type) ? [] : taskStatus))}
      />
      <View style={styles.search}>
        <SearchEntry placeholder={search.entry} onPress={onSearch} style={styles.entry} />
        <GeneralFilterModal
          filterConfig={groups}
          defaultValue={chosen}
          onConfirm={(choice) => onChange(withFilter(query, choice))}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingBottom: 12, backgroundColor: Colors.white },
  search: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 12 },
  entry: { flex: 1 },
})
