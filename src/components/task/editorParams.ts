import type { StationWithSystems, TaskStation } from '@/services/endpoints/tasks.records'
import { importanceOf } from '@/utils/codes/alarm'

type Id = string | number

/** What the task editor is opened with: for a new task, for one of an alarm or of a warning, or for one that is there. */
export interface TodoEditorParams {
  editType?: 'add' | 'edit'
  taskId?: Id
  isProcessing?: boolean
  todoId?: Id
  /** An alarm becomes a task. */
  isConversion?: boolean
  /** The alarm is that of a station, not of a device. */
  isStation?: boolean
  /** An early warning becomes a task. */
  isWarning?: boolean
  /** In "3.0" the system. */
  stationId?: Id
  stationName?: string
  /** Several are joined by ",". */
  alarmId?: Id
  /** The importance of the task, 10 to 40. */
  alarmLevel?: number
  warningId?: Id
  occurTime?: string
  warningTypeName?: string
  detailedSource?: number
  taskSource?: number
  /** Just found in the search: a station with its systems, … */
  superStationItem?: StationWithSystems
  /** … or, where a task belongs to a whole station, that. */
  stationItem?: TaskStation
  /** Who is to do it, when his company has just been linked. */
  user?: { userId: Id; userRealName?: string }
}

type Place = Pick<TodoEditorParams, 'stationId' | 'stationName'>

interface AlarmSubject extends Place, Pick<TodoEditorParams, 'alarmId' | 'isStation'> {
  /** Of the alarm: 0 is the gravest. */
  level?: number | null
}

/** Both are seen by the platform, not by people. */
const PLATFORM = 20

export const taskOfAlarm = ({ level, ...subject }: AlarmSubject): TodoEditorParams => ({
  ...subject,
  isConversion: true,
  alarmLevel: importanceOf(level),
  editType: 'add',
  detailedSource: 20,
  taskSource: PLATFORM,
})

type WarningSubject = Place & Pick<TodoEditorParams, 'warningId' | 'occurTime' | 'warningTypeName'>

export const taskOfWarning = ({
  warningId,
  stationId,
  stationName,
  occurTime,
  warningTypeName,
}: WarningSubject): TodoEditorParams => ({
  warningId,
  stationId,
  stationName,
  occurTime,
  warningTypeName,
  isWarning: true,
  editType: 'add',
  detailedSource: 30,
  taskSource: PLATFORM,
})
