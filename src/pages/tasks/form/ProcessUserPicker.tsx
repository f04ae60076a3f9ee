import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { useLoad } from '@/hooks/useLoad'
import type { ProcessUser } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { TaskSelect } from './TaskSelect'
import type { Id, SetTaskForm, TaskFormState } from './taskForm'
import { useWarning } from './useWarning'

interface Props {
  resultData: TaskFormState
  setResultData: SetTaskForm
  /** Whose people are asked for. */
  stationId?: Id
}

/** Who is to do the work. In a task that is there already, another choice hands it on. */
export function ProcessUserPicker({ resultData, setResultData, stationId }: Props) {
  const [opened, setOpened] = useState(resultData)
  // The platform alone names the processor: somebody else has handed the task on.
  if (resultData.processUserName !== opened.processUserName) setOpened(resultData)
  /** Kept through a change of the station where he works at both. */
  const [wanted, setWanted] = useState<Id>(resultData.processUserId)
  const [{ data, loading, error }, load] = useLoad(
    useApi().todo.processUsers,
    stationId ? { stationId } : null,
    useWarning(),
  )

  const choose = (processUserId: Id) => setResultData((form) => ({ ...form, processUserId }))
  const suggest = useEffectEvent((users: readonly ProcessUser[]) => {
    const user = users.find(({ userId }) => userId === wanted) ?? users[0]
    if (user && !resultData.processUserId) choose(user.userId)
  })
  useEffect(() => {
    if (data) suggest(entriesOf(data.data?.dataList))
  }, [data])

  const options = useMemo(() => {
    const users = entriesOf(data?.data?.dataList).map(({ userId, userName }) => ({ value: userId, label: userName }))
    // A task that is there keeps its processor, though he may no longer be offered.
    const { processUserId, processUserName = '' } = opened
    const isMissing = processUserId && !users.some(({ value }) => value === processUserId)
    return isMissing ? [{ value: processUserId, label: processUserName }, ...users] : users
  }, [data, opened])

  const prompt = resultData.projectId ? '请先选择系统' : '请先选择场站名称'
  return (
    <TaskSelect
      label="处理人"
      loading={loading}
      emptyDesc={error ?? (stationId ? '请先关联运维协议和运维联系人' : prompt)}
      options={options}
      value={resultData.processUserId}
      onOpen={load}
      onChange={(userId) => {
        setWanted(userId)
        choose(userId)
      }}
    />
  )
}
