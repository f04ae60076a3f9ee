import { recordOf } from '../../simulator/handlers/tasks/devOpsLog'
import { todosOf } from '../../simulator/world/todos'
import { taskStatus } from '../../src/utils/codes/taskStatus'
import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, account, stations }) => {
  const tasks = world.tasks.of(stations, 0)
  const repair = tasks.find(
    ({ status, taskType, deviceIds }) => status === taskStatus.completed && taskType === 10 && deviceIds.length > 0,
  )
  const toDo = tasks.find(
    ({ processUserId, status }) => processUserId === account.id && status === taskStatus.processing,
  )
  const log = world.logs.of(stations).find(({ creator, resolved }) => creator === account.name && resolved)
  return {
    DevOpsDetail: log && recordOf(log),
    EditDevOpsLog: { type: 'add' },
    TodoDetail: { id: todosOf(account, stations, world.staff, world.clock.today())[0]?.id },
    MaintenanceEvaluation: { taskId: repair?.id },
    OmTaskDetail: { taskId: repair?.id },
    TodoEditor: toDo ? { taskId: toDo.id, editType: 'edit' } : { editType: 'add' },
  }
}
export default params
