import type { PageResult } from './paging'
import type {
  AssessedDevice,
  ChoosableDevice,
  DevOpsLogRecord,
  FaultRepairAssessment,
  LoggedDevice,
  MaintainDailyReportContent,
  MaintainTask,
  MaintainTaskOverview,
  MonthStatistics,
  ProcessUser,
  StationWithSystems,
  TaskAlarm,
  TaskStation,
  TodoItem,
  TodoSummary,
} from './tasks.records'
import { adding, del, get, post, put } from './types'

/** Todos and maintenance tasks. */
export const todo = {
  prefix: '/api/varn-tavio-app',
  create: post('v1/todos'),
  getAll: post('v1/todos/alternatives/{queryType}'),
  show: get('v1/todos/maintain_logs/{maintainLogId}'),
  todoList: post<PageResult<TodoItem>>('v1/todos/page'),
  devices: get<{ stationToDos?: TaskStation[] }>('v1/todos/stations/devices'),
  stationDevices: get<{ devices?: ChoosableDevice[] }>('v1/todos/stations/{stationId}/devices'),
  unrecoveredDeviceAlarms: get('v1/todos/stations/unrecovered_alarms'),
  deleteTask: del('v1/maintain_task/{taskId}'),
  unrecoveredAlarms: get('v1/todos/stations/unrecovered_station_alarms'),
  alarms: get<{ deviceAlarms?: TaskAlarm[] }>('v1/todos/stations/{stationId}/unrecovered_alarms'),
  unrecoveredStationAlarms: get('v1/todos/stations/{stationId}/unrecovered_station_alarms'),
  getAlarmsByAlarmIds: post<{ dataList?: TaskAlarm[] }>('v1/maintain_task/maintain_objects'),
  summary: get<TodoSummary>('v1/todos/summary'),
  todoDetail: get<TodoItem>('v1/todos/{toDoId}'),
  maintainTaskDetail: get<MaintainTask>('v1/maintain_task/{taskId}'),
  finish: put('v1/todos/{toDoId}/finish'),
  taskFinish: put('v1/maintain_task'),
  add: post('v1/maintain_task'),
  taskOverView: get<MaintainTaskOverview>('v1/maintain_task/task_overview'),
  processUsers: post<{ dataList?: ProcessUser[] }>('v1/maintain_task/process_users/{stationId}'),
  getDailyBasicInfo: get<MaintainDailyReportContent>(
    'maintain_daily_reports/basic_info/task_types/{taskType}/stations/{stationId}',
  ),
  getSuperStations: get<{ dataList?: StationWithSystems[] }>(
    'v1/commons/project_detail/status_of_constructions/in_service',
  ),
  getSuperStationBySystem: get<{ parentId?: string | number; parentName?: string }>('v1/commons/things/{thingId}'),
}

/** Todo summary. */
export const todos = {
  prefix: '/api/varn-tavio-app/v1/todos/',
  summary: get<TodoSummary>('summary'),
}

/** Maintenance tasks. */
export const maintainTask = {
  prefix: '/api/varn-tavio-app',
  maintainTask: adding(post('v1/maintain_task')),
  maintainTaskPut: adding(put('v1/maintain_task')),
  latestRecords: post<{ dataList?: MaintainTask[] }>('v1/maintain_task/latest_records'),
  index: post<PageResult<MaintainTask>>('v1/maintain_task/page'),
  taskOverview: get<MaintainTaskOverview>('v1/maintain_task/task_overview'),
  showDetail: get<MaintainTask>('v1/maintain_task/{taskId}'),
  delete: del('v1/maintain_task/{taskId}'),
  access: get<FaultRepairAssessment>('v1/maintain_task/fault_fix/access/{taskId}'),
  page: post<PageResult<AssessedDevice>>('v1/maintain_task/fault_fix/assess/device/page'),
}

/** O&M records. */
export const devOpsLog = {
  prefix: '/api/varn-tavio-app/v1/',
  getlogList: post<PageResult<DevOpsLogRecord>>('scene_maintain/page'),
  getSceneMaintainType: get<{ dataList?: { name: string; value: string | number }[] }>('scene_maintain/types'),
  getsceneMaintainDevices: get<{ dataList?: (LoggedDevice & { id: string | number })[] }>(
    'scene_maintain/devices/{id}',
  ),
  getSceneMaintainStations: get<{ dataList?: { id: string | number; code: string; name: string }[] }>(
    'scene_maintain/stations',
  ),
  addSceneMaintain: adding(post('scene_maintain')),
  deleteSceneMaintain: del('scene_maintain/{id}'),
  modifySceneMaintain: adding(put('scene_maintain')),
  getKeyUrl: post<{ dataList?: { url: string; fileKey: string }[] }>('file/key_url'),
}

/** O&M statistics of the month. */
export const devOpsBriefly = {
  prefix: '/api/varn-tavio-app/v4/',
  statistics: get<MonthStatistics>('scene_maintain/curr_month/statistics'),
}
