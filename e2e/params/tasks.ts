import { taskStatus } from '../../src/utils/codes/taskStatus'
import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, stations }) => {
  const repair = world.tasks
    .of(stations, 0)
    .find(
      ({ status, taskType, deviceIds }) => status === taskStatus.completed && taskType === 10 && deviceIds.length > 0,
    )
  return {
    MaintenanceEvaluation: { taskId: repair?.id },
    OmTaskDetail: { taskId: repair?.id },
  }
}
export default params
