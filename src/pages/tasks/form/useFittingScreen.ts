import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { type TaskParties, taskTarget } from '@/services/taskTarget'
import type { Id } from './taskForm'

/**
 * Whether the screen is the one in which its viewer has to see the task; else it gives way to that. Whoever comes from an
 * old list doesn't know how far the task is by now, or who does it.
 */
export function useFittingScreen(task?: TaskParties & { id?: Id }) {
  const navigation = useNavigation()
  const { name } = useRoute()
  // An answer that doesn't even name its task tells nothing of the kind.
  const target = task?.id == null ? undefined : taskTarget(task.id, task)
  const fits = !target || target.route === name
  const giveWay = useEffectEvent(() => {
    // In its own place, though another screen may have opened above it.
    if (target)
      navigation.dispatch({
        ...StackActions.replace(target.route, target.params),
        target: navigation.getState()?.key,
      })
  })
  useEffect(() => {
    if (!fits) giveWay()
  }, [fits])
  return fits
}
