import { LoadFrame } from '@/components/page/LoadFrame'
import { TaskTiles } from '@/components/task/TaskTiles'
import { taskTiles } from '@/components/task/taskTiles'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useApi } from '@/services/useApi'
import { TopicCard } from './TopicCard'

const allTypes = taskTiles.map(({ type }) => type)

/** How far the maintenance tasks are. */
export function OmTaskCard() {
  const navigate = useNavigate()
  const [overview, load] = useLoad(useApi().todo.taskOverView)
  return (
    <LoadFrame request={overview} onRetry={load}>
      <TopicCard title="运维任务">
        <TaskTiles overview={overview.data?.data} chosen={allTypes} onSelect={() => navigate('OmTasks')} />
      </TopicCard>
    </LoadFrame>
  )
}
