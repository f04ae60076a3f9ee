import { useEffect, useEffectEvent } from 'react'
import { useLoad } from '@/hooks/useLoad'
import type { PvReportContent } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import type { SetTaskForm, TaskFormState } from '../form/taskForm'
import { reportFields } from '../records/dailyReport'

/** The day of a station as the platform knows it, with what was entered so far. */
export function withFigures(form: TaskFormState, known: PvReportContent = {}): TaskFormState {
  const written = form.maintainDailyReportContent?.pvReportContent
  const own = Object.fromEntries(
    reportFields.filter(({ isEntered }) => isEntered).map(({ key }) => [key, written?.[key] || '']),
  )
  return { ...form, maintainDailyReportContent: { pvReportContent: { ...known, ...own } } }
}

/** Fills the figures of its station into a new daily report. Answers how to ask again after a failure. */
export function useDailyFigures({ id, stationId, taskType }: TaskFormState, setForm: SetTaskForm) {
  const isNewReport = taskType === TASK_TYPE_ENUM.OPERATION_DAILY && id === undefined && stationId
  const [{ data, loading, error }, load] = useLoad(
    useApi().todo.getDailyBasicInfo,
    isNewReport ? { stationId, taskType } : null,
  )
  const fill = useEffectEvent((known?: PvReportContent) => {
    if (isNewReport) setForm((form) => withFigures(form, known))
  })
  // Also without an answer: the figures of another station may stand there.
  useEffect(() => fill(data?.data?.pvReportContent), [data])
  return error && !data && !loading ? load : undefined
}
