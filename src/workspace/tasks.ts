import { configAssets } from '@/config/brand'
import type { PerWorkspace } from './types'

/** How a task is written. Types of task: 10 repair, 30 inspection, 40 safety, 70 other. */
export interface TaskEditorRules {
  /** A station is chosen first, then one of its systems. */
  choosesSystem: boolean
  stationLabel: string
  stationPrompt: string
  /** A picture stands before the chosen station. */
  marksStation: boolean
  /** What the user needs to save a task; nothing where all may. */
  savePermission?: string
  /** Types of task that name the objects of the work. */
  typesWithObjects: readonly number[]
  /** Those of them that can't do without. */
  typesNeedingObjects: readonly number[]
  /** The objects of all but repairs stand in a plain list, not by type of device. */
  listsObjects: boolean
  /** Reasons for which an update names the alarms. */
  alarmSources: readonly number[]
  /** What is sent when nobody knows where the phone is. */
  noLocation?: null
  /**
   * The processor fills in a form of its own for each type of task; how he hears of it follows from the type, and plans
   * set their importance and time themselves.
   */
  hasTypedRecords: boolean
}

export interface TaskRules {
  /** A task belongs to one of a station's systems, and names both. */
  hasSystems: boolean
  /** What the user needs to begin a task in the list; nothing where all may. */
  addPermission?: string
  search: {
    /** Stands in the list's box, which opens the search. */
    entry: string
    placeholder: string
    extraQueryParams?: Readonly<Record<string, unknown>>
  }
  /** Stands at the foot of a notice's card. */
  noticeFoot?: string
  /** The devices of an assessment come in pages. */
  pagesAssessedDevices: boolean
  /** Stands where a task has no objects. */
  noObjects: string
  /** Devices of storages and chargers can be entered by hand, too. */
  entersStorages: boolean
  editor: TaskEditorRules
}

/** In both workspaces. */
const tamsuEditor: TaskEditorRules = {
  choosesSystem: false,
  stationLabel: '电站名称',
  stationPrompt: '请选择电站',
  marksStation: true,
  typesWithObjects: [10, 40, 70],
  typesNeedingObjects: [10, 40],
  listsObjects: false,
  alarmSources: [20],
  noLocation: null,
  hasTypedRecords: true,
}

const editorOf = (rules: TaskEditorRules) => (configAssets.isTamsu ? tamsuEditor : rules)

const shared = {
  stationLabel: '场站名称',
  typesWithObjects: [10, 30, 40, 70],
  typesNeedingObjects: [10, 30, 40],
  listsObjects: true,
  alarmSources: [20, 25],
  hasTypedRecords: false,
}

export const tasks: PerWorkspace<TaskRules> = {
  '3.0': {
    hasSystems: true,
    search: {
      entry: '请输入场站或系统名称',
      placeholder: '请输入场站或系统名称',
      extraQueryParams: { resolvedFlag: false },
    },
    pagesAssessedDevices: false,
    noObjects: '暂无数据',
    entersStorages: true,
    editor: editorOf({ ...shared, choosesSystem: true, stationPrompt: '请选择场站', marksStation: false }),
  },
  '2.0': {
    hasSystems: false,
    addPermission: 'OMStats_AddTodo',
    search: { entry: '请输入场站名称', placeholder: '请输入电站名称' },
    noticeFoot: '查看',
    pagesAssessedDevices: true,
    noObjects: '',
    entersStorages: false,
    editor: editorOf({
      ...shared,
      choosesSystem: false,
      stationPrompt: '请选择电站',
      marksStation: true,
      savePermission: 'Message_Ok',
      noLocation: null,
    }),
  },
}
