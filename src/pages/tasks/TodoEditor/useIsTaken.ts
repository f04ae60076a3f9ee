import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { healthOfWarning } from '@/utils/codes/health'
import { chosenAlarms, isMadeOfAlarms, isMadeOfWarning, type TaskFormState } from '../form/taskForm'

/** Asks whether somebody has made a task of the same alarm or warning since the form was opened. */
export function useIsTaken(form: TaskFormState) {
  const { isStation } = useParams<'TodoEditor'>()
  const { alarmStatic, warning } = useApi()
  const [, getAlarm] = useRequest(alarmStatic.show)
  const [, getWarning] = useRequest(warning.show)
  return async () => {
    if (isMadeOfWarning(form)) {
      const { data } = await getWarning({ warningId: form.warningInfo?.warningId })
      return data && healthOfWarning(data.status) !== 'inefficient'
    }
    // Those of a whole station can't be asked for.
    const alarmIds = isMadeOfAlarms(form) && !isStation ? chosenAlarms(form) : []
    const alarms = await Promise.all(alarmIds.map((alarmId) => getAlarm({ alarmId })))
    return alarms.some(({ data }) => data?.toDoFlag)
  }
}
