import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { chosenAlarms, isMadeOfAlarms, isMadeOfWarning, type TaskFormState } from '../form/taskForm'

/** The status of a warning that has become a task, and of one that is over. At 0 it waits for somebody. */
const TAKEN = 50
const OVER = 100

/**
 * Asks whether the alarm or warning of a new task has become one by now; where that can't be told, it hasn't. A warning
 * that is over doesn't tell whether a task has ended it: a second one is refused.
 */
export function useIsTaken(form: TaskFormState) {
  const { isStation } = useParams<'TodoEditor'>()
  const { alarmStatic, warning } = useApi()
  const [, getAlarm] = useRequest(alarmStatic.show)
  const [, getWarning] = useRequest(warning.show)

  const ask = async () => {
    if (isMadeOfWarning(form)) return (await getWarning({ warningId: form.warningInfo?.warningId })).data?.status
    // Those of a whole station can't be asked for.
    const alarmIds = isMadeOfAlarms(form) && !isStation ? chosenAlarms(form) : []
    const alarms = await Promise.all(alarmIds.map((alarmId) => getAlarm({ alarmId })))
    return alarms.some(({ data }) => data?.toDoFlag) ? TAKEN : undefined
  }
  return async () => {
    const status = await ask().catch((reason) =>
      console.log('Nobody can tell whether there is a task already:', reason),
    )
    if (status === OVER) throw '预警已恢复，无需转为待办'
    return status === TAKEN
  }
}
