import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { taskTarget } from '@/services/taskTarget'

/**
 * Whether the screen is the one in which its viewer has to see the task; else it gives way to that. Whoever comes from an
 * old list doesn't know how far the task is by now, or who does it.
 */
export function useFittingScreen(task?: MaintainTask) {
  const navigation = useNavigation()
  const { name } = useRoute()
  const fits = !task || taskTarget(task.id, task).route === name
  useEffect(() => {
    if (fits) return
    const { route, params } = taskTarget(task.id, task)
    // In its own place, though another screen may have opened above it.
    navigation.dispatch({ ...StackActions.replace(route, params), target: navigation.getState()?.key })
  }, [fits, task, navigation])
  return fits
}
