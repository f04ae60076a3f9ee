import type { TodoEditorParams } from '@/components/task/editorParams'
import type { MaintenanceEvaluationParams } from './MaintenanceEvaluation/MaintenanceEvaluation'
import type { OmTaskDetailParams } from './OmTaskDetail/TaskDetailPage'
import type { OmTasksParams } from './OmTasks/OmTasks'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      MaintenanceEvaluation: MaintenanceEvaluationParams
      OmTaskDetail: OmTaskDetailParams
      OmTasks: OmTasksParams | undefined
      TodoEditor: TodoEditorParams
    }
  }
}
