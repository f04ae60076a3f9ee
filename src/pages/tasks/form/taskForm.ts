import type { Dispatch, SetStateAction } from 'react'
import type {
  EnteredDevice,
  MaintainDailyReportContent,
  MaintainTask,
  TaskAlarm,
  TaskContents,
  TaskDevice,
} from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import { taskStatus } from '@/utils/codes/taskStatus'
import { entriesOf } from '@/utils/entriesOf'
import { contentsOf, picturesIn, type RecordContents, withPictures } from '../records/contents'
import { storedPictures } from './storedPictures'
import { WRAN_TYPES } from './taskCodes'

export type Id = string | number

/** The platform's task, but for what the form keeps in its own way. */
type Loaded = Omit<MaintainTask, keyof TaskContents | 'taskType' | 'processUserId' | 'initiateFiles' | 'processFiles'>

/** A task while it is written or read. Parts of the form change it only in ways that keep what isn't theirs. */
export interface TaskFormState extends Partial<Loaded>, RecordContents {
  /** Empty until it is chosen. */
  taskType: number | ''
  /** -1 until it is chosen. */
  importanceLevel: number
  /** Empty until it is chosen. */
  processUserId: Id | ''
  initiatePushMethods: readonly string[]
  initiateFiles: readonly HeldFile[]
  processFiles: readonly HeldFile[]
  maintainDailyReportContent?: MaintainDailyReportContent
  /** The chosen devices, always in one entry. */
  normToDoCreateReq?: { stationToDoCreateReqs: { stationId?: Id; deviceIds: readonly Id[] }[] }
  /** The chosen alarms, always in one entry. */
  alarmToDoCreateReq?: { stationAlarmToDoCreateReqs: { stationId?: Id; alarmIds: readonly Id[] }[] }
  /** The alarms of which the task is made. */
  conversionAlarm?: readonly TaskAlarm[]
  maintainTaskDeviceInfos?: EnteredDevice[]
  /** The viewer was to complete the task, but others were faster: what he has written stays in view. */
  keepsRecord?: boolean
}

export type SetTaskForm = Dispatch<SetStateAction<TaskFormState>>

const NONE: readonly Id[] = []

export const chosenDevices = ({ normToDoCreateReq }: Partial<TaskFormState>) =>
  normToDoCreateReq?.stationToDoCreateReqs[0]?.deviceIds ?? NONE

export const chosenAlarms = ({ alarmToDoCreateReq }: Partial<TaskFormState>) =>
  alarmToDoCreateReq?.stationAlarmToDoCreateReqs[0]?.alarmIds ?? NONE

export const devicesChosen = (stationId: Id | undefined, deviceIds: readonly Id[]) => ({
  normToDoCreateReq: { stationToDoCreateReqs: [{ stationId, deviceIds }] },
})

export const alarmsChosen = (stationId: Id | undefined, alarmIds: readonly Id[]) => ({
  alarmToDoCreateReq: { stationAlarmToDoCreateReqs: [{ stationId, alarmIds }] },
})

type Place = Partial<Pick<TaskFormState, 'projectId' | 'projectName' | 'stationId' | 'stationName'>>

/** The same task at another place, with nothing that belongs to the former one. The same place changes nothing. */
export function movedTo(form: TaskFormState, place: Place): TaskFormState {
  const unit = place.projectId === undefined ? 'stationId' : 'projectId'
  if (place[unit] === form[unit]) return form
  return {
    ...form,
    ...place,
    normToDoCreateReq: undefined,
    alarmToDoCreateReq: undefined,
    maintainTaskDeviceInfos: [],
    processUserId: '',
  }
}

/** What a tap on something does that stands for these ids: it takes them all in, or all out. */
export const allToggled = (chosen: readonly Id[], ids: readonly Id[], wasTicked: boolean) =>
  wasTicked ? chosen.filter((id) => !ids.includes(id)) : [...chosen, ...ids.filter((id) => !chosen.includes(id))]

type Reason = Partial<Pick<TaskFormState, 'taskType' | 'detailedSource'>>

/** A repair that alarms of devices or stations have asked for. */
export const isMadeOfAlarms = ({ taskType, detailedSource }: Reason) =>
  taskType === TASK_TYPE_ENUM.TROUBLE_SHOOTING && (Number(detailedSource) === 20 || Number(detailedSource) === 25)

/** A repair that an early warning has asked for. */
export const isMadeOfWarning = ({ taskType, detailedSource }: Reason) =>
  taskType === TASK_TYPE_ENUM.TROUBLE_SHOOTING && Number(detailedSource) === 30

/** Whether the viewer is the one who says what the work is; of a new task he is. */
export const isInitiators = ({ loginUserId, initiateUserId, taskStatus: status }: TaskFormState) =>
  loginUserId === initiateUserId && status !== taskStatus.completed

/** Whether its alarms are those of a station as a whole. A new task is told so by its opener. */
export const isOfStation = ({ deviceAlarmInfoList }: TaskFormState, isStation = false) =>
  isStation || deviceAlarmInfoList?.[0]?.messageDisplayType === WRAN_TYPES.STATION

/** Whether nobody can choose what the task is about: early warnings and alarms of devices stand. */
export const hasFixedObjects = (form: TaskFormState, isStation?: boolean) =>
  isMadeOfWarning(form) || (isMadeOfAlarms(form) && !isOfStation(form, isStation))

/** Whether the viewer can choose what the task is about. */
export const choosesObjects = (form: TaskFormState, isStation?: boolean) =>
  isInitiators(form) && !hasFixedObjects(form, isStation)

export const newTask: TaskFormState = {
  taskType: '',
  importanceLevel: -1,
  processUserId: '',
  initiatePushMethods: ['platform'],
  initiateFiles: [],
  processFiles: [],
}

/** A task as its form, for those who change it and those who read it. */
export function formOf(task: MaintainTask): TaskFormState {
  const { stationId, faultRepairContent, regularInspectionContent, powerStationCleaningContent, ...rest } = task
  const pushMethods = entriesOf(task.pushMethods)
  const alarms = entriesOf(task.deviceAlarmInfoList)
  // Alarms and warnings name their devices themselves.
  const chosen = isMadeOfAlarms(task) || isMadeOfWarning(task) ? [] : (task.deviceInfoList ?? alarms)
  return {
    ...newTask,
    ...rest,
    ...contentsOf({ faultRepairContent, regularInspectionContent, powerStationCleaningContent }),
    stationId,
    importanceLevel: task.importanceLevel ?? newTask.importanceLevel,
    processUserId: task.processUserId ?? '',
    initiatePushMethods: pushMethods.length > 0 ? pushMethods : newTask.initiatePushMethods,
    initiateFiles: storedPictures(task.initiateFiles),
    processFiles: storedPictures(task.processFiles),
    deviceInfoList: entriesOf(task.deviceInfoList),
    maintainTaskDeviceInfos: entriesOf(task.maintainTaskDeviceInfos),
    // At once, not with the devices of the station: whoever is quick would send the task back without its own.
    ...devicesChosen(
      stationId,
      entriesOf<Partial<TaskDevice>>(chosen).flatMap(({ deviceId }) => deviceId ?? []),
    ),
    ...alarmsChosen(
      stationId,
      alarms.map(({ alarmId }) => alarmId),
    ),
    deviceAlarmInfoList: alarms,
    conversionAlarm: alarms,
  }
}

/** Each answer signs the addresses of stored pictures anew. */
export const addressOf = ({ uri }: HeldFile) => uri.split('?')[0]

/** The pictures of the form that the platform keeps, at the addresses that it has just told. */
export function withFreshPictures(form: TaskFormState, task: MaintainTask): TaskFormState {
  const fresh = formOf(task)
  const stored = [...fresh.initiateFiles, ...fresh.processFiles, ...picturesIn(fresh)]
  const known = new Map(stored.map((file) => [addressOf(file), file.uri]))
  const renew = (files: readonly HeldFile[]) =>
    files.map((file) => ({ ...file, uri: known.get(addressOf(file)) ?? file.uri }))
  return {
    ...form,
    initiateFiles: renew(form.initiateFiles),
    processFiles: renew(form.processFiles),
    ...withPictures(form, renew),
  }
}
