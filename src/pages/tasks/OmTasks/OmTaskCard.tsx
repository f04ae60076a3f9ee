import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { AlarmLevelTag } from '@/components/alarm/AlarmLevelTag'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { TaskStatusTags } from '@/components/task/TaskStatusTags'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { useTaskOptions } from '@/hooks/useTaskOptions'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { taskTarget } from '@/services/taskTarget'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'
import { alarmLevelOf } from '@/utils/codes/alarm'
import { useWorkspace } from '@/workspace/useWorkspace'
import { taskFacts } from './taskFacts'

/** A task of the list: a press opens it, for those who take part in the editor. */
export function OmTaskCard({ task }: { task: MaintainTask }) {
  const navigate = useNavigate()
  const { hasSystems } = useWorkspace().tasks
  const type = useTaskOptions().find(({ value }) => value === task.taskType)
  const hasAssessment = task.hasCreateAssess && checkPermission('MaintenanceEvaluation')
  const open = () => {
    const { route, params } = taskTarget(task.id, task)
    navigate(route, params, { merge: false })
  }
  return (
    <View style={styles.card}>
      <TouchableOpacity role="link" onPress={open}>
        <View style={styles.heading}>
          <Text numberOfLines={2} style={styles.type}>
            {type?.label}
          </Text>
          <AlarmLevelTag level={alarmLevelOf(task.importanceLevel)} />
          <TaskStatusTags status={task.taskStatus} />
        </View>
        {taskFacts(task, hasSystems).map(({ icon, title, content }) => (
          <IconInfoRow key={title} source={icon} title={title} content={content} style={styles.fact} />
        ))}
      </TouchableOpacity>
      {hasAssessment && (
        <TouchableOpacity
          role="button"
          onPress={() => navigate('MaintenanceEvaluation', { taskId: task.id })}
          style={styles.assessment}
        >
          <Text style={styles.assessmentText}>检修评估</Text>
        </TouchableOpacity>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.borderLight,
  },
  type: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  fact: { marginTop: 12 },
  assessment: {
    alignSelf: 'flex-end',
    height: 29,
    justifyContent: 'center',
    marginTop: 16,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: Colors.blue,
  },
  assessmentText: { fontSize: 14, lineHeight: 20, color: Colors.blue },
})
