import { CommonActions, useNavigation } from '@react-navigation/native'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { taskTarget } from '../taskTarget'
import { targetOf } from './targetOf'

/** Opens the screen that a tapped notification names. `showSign` returns the function that ends the loading sign. */
export function useOpenNotification(showSign: () => () => void) {
  const navigation = useNavigation()
  const [, loadTask, taskCalls] = useRequest(useApi().maintainTask.showDetail)

  return async (extras: Record<string, unknown>) => {
    let target = targetOf(extras)
    if (!target) return
    // What was tapped before would open over this.
    taskCalls.abort()
    if ('taskId' in target) {
      const { data } = await loadTask({ taskId: target.taskId }).finally(showSign())
      target = taskTarget(target.taskId, data)
    }
    navigation.dispatch(CommonActions.navigate(target.route, target.params))
  }
}
