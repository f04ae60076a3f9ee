import { useMemo } from 'react'
import { useLoad } from '@/hooks/useLoad'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import { entriesOf } from '@/utils/entriesOf'

/**
 * The task without the devices that have left its station since. Repairs keep them: they tell what was broken. As long as
 * nobody knows what the station has, all are shown.
 */
export function usePresentDevices(task: MaintainTask): MaintainTask {
  const isRepair = task.taskType === TASK_TYPE_ENUM.TROUBLE_SHOOTING
  const [{ data }] = useLoad(useApi().todo.devices, isRepair ? null : {})
  return useMemo(() => {
    const here = entriesOf(data?.data?.stationToDos).find(({ stationId }) => stationId === task.stationId)
    if (!here) return task
    const present = new Set(entriesOf(here.devices).map(({ deviceId }) => deviceId))
    return { ...task, deviceInfoList: entriesOf(task.deviceInfoList).filter(({ deviceId }) => present.has(deviceId)) }
  }, [task, data])
}
