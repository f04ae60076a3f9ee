import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { TaskHeading } from '../form/TaskHeading'
import { useFittingScreen } from '../form/useFittingScreen'
import { useWarning } from '../form/useWarning'

export interface OmTaskDetailParams {
  taskId: string | number
  /** Sent along by whoever opens tasks; here nothing can be changed. */
  isProcessing?: boolean
  editType?: 'edit'
}

/** The frame of a task that is only read: what it is, how far it is, and below it all that it tells. */
export function TaskDetailPage({ renderTask }: { renderTask: (task: MaintainTask) => ReactNode }) {
  const { taskId } = useParams<'OmTaskDetail'>()
  const subject = taskId === undefined ? null : { taskId }
  const [request, load] = useLoad(useApi().todo.maintainTaskDetail, subject, useWarning())
  const { data, loading } = request
  const task = data?.data
  const fits = useFittingScreen(task)
  return (
    <PageContainer title="任务详情" backgroundColor={Colors.white}>
      {task ? (
        fits && (
          <>
            <TaskHeading task={task} />
            <MyScrollView contentContainerStyle={styles.content}>{renderTask(task)}</MyScrollView>
          </>
        )
      ) : (
        <LoadState request={request} failed={!data && !loading} onRetry={load} />
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 48 },
})
