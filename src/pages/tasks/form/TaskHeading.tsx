import { StyleSheet, View } from 'react-native'
import { TaskStatusTags } from '@/components/task/TaskStatusTags'
import { Text } from '@/components/text/Text'
import { useTaskOptions } from '@/hooks/useTaskOptions'
import { Colors } from '@/theme'

/** What kind of work a task is, and how far it is. */
export function TaskHeading({ task }: { task: { taskType?: number | ''; taskStatus?: number } }) {
  const type = useTaskOptions().find(({ value }) => value === task.taskType)
  return (
    <View style={styles.heading}>
      <Text role="heading" style={styles.type}>
        {type?.label}
      </Text>
      <TaskStatusTags status={task.taskStatus} />
    </View>
  )
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderBottomWidth: 10,
    borderBottomColor: '#F6F8FD',
  },
  type: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
})
