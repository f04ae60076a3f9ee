import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { TaskStatusTags } from '@/components/task/TaskStatusTags'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useTaskOptions } from '@/hooks/useTaskOptions'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { taskStatus } from '@/utils/codes/taskStatus'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import type { MonitorProps } from './types'

/** What is or was done at a station lately; nothing where there is no work. */
export function LatestTasksCard({ stationId, stationName }: MonitorProps) {
  const navigate = useNavigate()
  const [latest] = useLoad(useApi().maintainTask.latestRecords, stationId ? { stationId, num: 3 } : null)
  const tasks = entriesOf(latest.data?.data?.dataList)
  if (tasks.length === 0) return null
  return (
    <Card titleMask title="运维任务">
      <TouchableOpacity role="link" onPress={() => navigate('OmTasks', { stationId, stationName })}>
        {tasks.map((task, index) => (
          <Task key={task.id} task={task} isFirst={index === 0} />
        ))}
      </TouchableOpacity>
    </Card>
  )
}

const knownStatuses: readonly number[] = Object.values(taskStatus)

function Task({ task, isFirst }: { task: MaintainTask; isFirst: boolean }) {
  const type = useTaskOptions().find(({ value }) => value === task.taskType)
  // Whatever nobody knows waits to be received.
  const status = knownStatuses.includes(task.taskStatus) ? task.taskStatus : taskStatus.pending
  return (
    <View style={[styles.task, !isFirst && styles.next]}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.type}>
          任务类型：{type?.text ?? MISSING}
        </Text>
        <TaskStatusTags status={status} />
      </View>
      <View style={styles.line}>
        <Text style={styles.label}>处理人：</Text>
        <Text numberOfLines={1} style={[styles.label, styles.person]}>
          {task.processUserName}
        </Text>
        <Text style={styles.label}>{task.initiateTime}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  task: { gap: 8 },
  next: { marginTop: 12, paddingTop: 12, borderTopWidth: 0.5, borderTopColor: Colors.borderLight },
  line: { flexDirection: 'row', alignItems: 'center' },
  type: { flex: 1, marginRight: 8, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  label: { fontSize: 12, lineHeight: 17, color: Colors.txtLight },
  person: { width: 100 },
})
