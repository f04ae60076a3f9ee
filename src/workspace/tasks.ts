import type { PerWorkspace } from './types'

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
  },
  '2.0': {
    hasSystems: false,
    addPermission: 'OMStats_AddTodo',
    search: { entry: '请输入场站名称', placeholder: '请输入电站名称' },
    noticeFoot: '查看',
    pagesAssessedDevices: true,
  },
}
