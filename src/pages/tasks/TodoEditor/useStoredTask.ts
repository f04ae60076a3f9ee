import { useRef } from 'react'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { formOf, type SetTaskForm, type TaskFormState } from '../form/taskForm'
import { isChanged, renewed } from './changes'

/** The task of a form as the platform has it, which others may have changed since it was opened. */
export function useStoredTask(form: TaskFormState, setForm: SetTaskForm) {
  const [, fetchTask] = useRequest(useApi().maintainTask.showDetail)
  /** As it was opened, and then as this form has sent it. */
  const known = useRef<[TaskFormState, ...TaskFormState[]]>([form])

  const load = async () => (await fetchTask({ taskId: form.id })).data

  const renew = (task: MaintainTask) => {
    const now = formOf(task)
    const [opened] = known.current
    known.current = [now]
    setForm((last) => renewed(last, opened, now))
  }

  return {
    load,
    /** Lays what others have written into the form, and answers whether there is any. */
    takeChanges(task: MaintainTask) {
      const hasChanges = isChanged(formOf(task), form, known.current)
      if (hasChanges) renew(task)
      return hasChanges
    },
    /** For a form that was refused: the reason may be that others were faster. */
    loadAnew: () =>
      load().then(
        (task) => task && renew(task),
        (reason) => console.log('The task stays as it was opened:', reason),
      ),
    noteSent: () => known.current.push(form),
    /** Whether the form holds something that was not in it when it was sent last. */
    isEdited: () => JSON.stringify(known.current.at(-1)) !== JSON.stringify(form),
  }
}

export type StoredTask = ReturnType<typeof useStoredTask>
