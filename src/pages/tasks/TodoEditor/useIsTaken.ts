import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { chosenAlarms, isMadeOfAlarms, isMadeOfWarning, type TaskFormState } from '../form/taskForm'

/** The status of a warning that has become a task. At 0 it waits for somebody, at 100 it is over. */
const TAKEN = 50

/** Asks whether the alarm or warning of a new task has become one by now; where that can't be told, it hasn't. */
export function useIsTaken(form: TaskFormState) {
  const { isStation } = useParams<'TodoEditor'>()
  const { alarmStatic, warning } = useApi()
  const [, getAlarm] = useRequest(alarmStatic.show)
  const [, getWarning] = useRequest(warning.show)

  const ask = async () => {
    if (isMadeOfWarning(form))
      return (await getWarning({ warningId: form.warningInfo?.warningId })).data?.status === TAKEN
    // Those of a whole station can't be asked for.
    const alarmIds = isMadeOfAlarms(form) && !isStation ? chosenAlarms(form) : []
    const alarms = await Promise.all(alarmIds.map((alarmId) => getAlarm({ alarmId })))
    return alarms.some(({ data }) => data?.toDoFlag)
  }
  return () =>
    ask().catch((reason) => {
      console.log('Nobody can tell whether there is a task already:', reason)
      return false
    })
}
