import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { formOf } from '../form/taskForm'
import { useFittingScreen } from '../form/useFittingScreen'
import { useWarning } from '../form/useWarning'
import { alarmIdsIn, newTaskOf } from './newTaskOf'
import { TaskForm } from './TaskForm'

const titles = { add: '新建任务', edit: '任务详情' }

/** Where a maintenance task is written, and where its people receive it, pass it on and complete it. */
export default function TodoEditor() {
  const { editType, isConversion } = useParams<'TodoEditor'>()
  const Content = editType === 'edit' ? SavedTask : isConversion ? TaskOfAlarms : NewTask
  return (
    <PageContainer title={editType ? titles[editType] : ''} backgroundColor={Colors.white} safeAreaShown>
      <Content />
    </PageContainer>
  )
}

const NewTask = () => <TaskForm opened={newTaskOf(useParams<'TodoEditor'>())} />

function TaskOfAlarms() {
  const params = useParams<'TodoEditor'>()
  const request = { alarmIdList: alarmIdsIn(params) }
  const [{ data, loading, error }, load] = useLoad(useApi().todo.getAlarmsByAlarmIds, request, useWarning())
  if (!data) return <LoadState request={{ loading, error }} onRetry={load} />
  return <TaskForm opened={newTaskOf(params, entriesOf(data.data?.dataList))} />
}

function SavedTask() {
  const { taskId } = useParams<'TodoEditor'>()
  const [request, load] = useLoad(useApi().maintainTask.showDetail, { taskId }, useWarning())
  const task = request.data?.data
  const fits = useFittingScreen(task)
  if (!task) return <LoadState request={request} onRetry={load} />
  return fits ? <TaskForm opened={formOf(task)} /> : null
}
