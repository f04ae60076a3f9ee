import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { TaskStatusTags } from '@/components/task/TaskStatusTags'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useTaskOptions } from '@/hooks/useTaskOptions'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'

export interface OmTaskDetailParams {
  taskId: string | number
  /** Sent along by whoever opens tasks; here nothing can be changed. */
  isProcessing?: boolean
  editType?: 'edit'
}

/** The frame of a task that is only read: what it is, how far it is, and below it all that it tells. */
export function TaskDetailPage({ renderTask }: { renderTask: (task: MaintainTask) => ReactNode }) {
  const { taskId } = useParams<'OmTaskDetail'>()
  const [{ data, loading }, load] = useLoad(useApi().todo.maintainTaskDetail, taskId === undefined ? null : { taskId })
  const task = data?.data
  const type = useTaskOptions().find(({ value }) => value === task?.taskType)
  return (
    <PageContainer title="任务详情" backgroundColor={Colors.white}>
      {task ? (
        <>
          <View style={styles.heading}>
            <Text role="heading" style={styles.type}>
              {type?.label}
            </Text>
            <TaskStatusTags status={task.taskStatus} />
          </View>
          <MyScrollView contentContainerStyle={styles.content}>{renderTask(task)}</MyScrollView>
        </>
      ) : (
        <LoadState failed={!loading} onRetry={load} />
      )}
    </PageContainer>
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
  type: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: Colors.txtDark },
  content: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 48 },
})
