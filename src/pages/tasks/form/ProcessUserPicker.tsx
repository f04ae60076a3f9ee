import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useLoad } from '@/hooks/useLoad'
import type { ProcessUser } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { TaskSelect } from './TaskSelect'
import type { Id, SetTaskForm, TaskFormState } from './taskForm'

interface Props {
  resultData: TaskFormState
  setResultData: SetTaskForm
  /** Whose people are asked for. */
  stationId?: Id
}

/** Who is to do the work. In a task that is there already, another choice hands it on. */
export function ProcessUserPicker({ resultData, setResultData, stationId }: Props) {
  const toast = useToast()
  // Of a loaded task; he may no longer be among those who are offered.
  const [{ processUserId, processUserName = '' }] = useState(resultData)
  const [{ data, error }, load] = useLoad(useApi().todo.processUsers, stationId ? { stationId } : null, (reason) =>
    toast(reason, SHORT, 'warning'),
  )

  const chooseFirst = useEffectEvent((users: readonly ProcessUser[]) =>
    setResultData((form) => {
      // A loaded task keeps its processor. A new one can't go to somebody whom the list no longer shows.
      const isKept = form.processUserId && (form.id || users.some(({ userId }) => userId === form.processUserId))
      return isKept ? form : { ...form, processUserId: users[0]?.userId ?? '' }
    }),
  )
  useEffect(() => {
    if (data) chooseFirst(data.data?.dataList ?? [])
  }, [data])

  const options = useMemo(() => {
    const users = (data?.data?.dataList ?? []).map(({ userId, userName }) => ({ value: userId, label: userName }))
    const isMissing = processUserId && !users.some(({ value }) => value === processUserId)
    return isMissing ? [{ value: processUserId, label: processUserName }, ...users] : users
  }, [data, processUserId, processUserName])

  return (
    <TaskSelect
      label="处理人"
      emptyDesc={error ?? (stationId ? '请先关联运维协议和运维联系人' : '请先选择场站名称')}
      options={options}
      value={resultData.processUserId}
      onOpen={error ? load : undefined}
      onChange={(userId) => setResultData((form) => ({ ...form, processUserId: userId }))}
    />
  )
}
