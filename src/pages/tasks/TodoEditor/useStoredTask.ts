import { useRef, useState } from 'react'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { formOf, type SetTaskForm, type TaskFormState } from '../form/taskForm'
import { isChanged, type Known, renewed } from './changes'

/** The task of a form as the platform has it, which others may have changed since it was opened. */
export function useStoredTask(form: TaskFormState, setForm: SetTaskForm) {
  const [, fetchTask] = useRequest(useApi().maintainTask.showDetail)
  /**
   * As it was opened, and then as this form has sent it. It changes with the form: whoever presses before he sees what
   * others have written doesn't know of it.
   */
  const [known, setKnown] = useState<Known>([form])
  const sent = useRef(form)

  const load = async () => (await fetchTask({ taskId: form.id })).data

  const renew = (task: MaintainTask) => {
    const now = formOf(task)
    setKnown([now])
    setForm((last) => renewed(last, known, now))
  }

  return {
    load,
    opened: known[0],
    /** Lays what others have written into the form, and answers whether there is any. */
    takeChanges(task: MaintainTask) {
      const hasChanges = isChanged(formOf(task), form, known)
      if (hasChanges) renew(task)
      return hasChanges
    },
    /** For a form that was refused: the reason may be that others were faster. */
    loadAnew: () =>
      load().then(
        (task) => task && renew(task),
        (reason) => console.log('The task stays as it was opened:', reason),
      ),
    noteSent() {
      sent.current = form
      setKnown((before) => [...before, form])
    },
    /** Whether the form holds something that was not in it when it was sent last. */
    isEdited: () => JSON.stringify(sent.current) !== JSON.stringify(form),
  }
}

export type StoredTask = ReturnType<typeof useStoredTask>
