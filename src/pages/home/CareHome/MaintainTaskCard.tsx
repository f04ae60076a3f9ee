import { useNavigation } from '@react-navigation/native'
import type { StyleProp, ViewStyle } from 'react-native'
import { HomeCard } from '@/components/home/HomeCard'
import { TaskTiles } from '@/components/task/TaskTiles'
import type { MaintainTaskOverview } from '@/services/endpoints/tasks.records'

interface Props {
  data?: MaintainTaskOverview
  style?: StyleProp<ViewStyle>
}

/** How far the maintenance tasks are. */
export function MaintainTaskCard({ data, style }: Props) {
  const navigation = useNavigation()
  return (
    <HomeCard title="运维任务" onMore={() => navigation.navigate('OmTasks')} style={style}>
      <TaskTiles overview={data} onSelect={({ taskStatus }) => navigation.navigate('OmTasks', { taskStatus })} />
    </HomeCard>
  )
}
