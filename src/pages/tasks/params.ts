import type { TodoEditorParams } from '@/components/task/editorParams'
import type { MaintenanceEvaluationParams } from './MaintenanceEvaluation/MaintenanceEvaluation'
import type { OmTasksParams } from './OmTasks/OmTasks'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      MaintenanceEvaluation: MaintenanceEvaluationParams
      OmTasks: OmTasksParams | undefined
      TodoEditor: TodoEditorParams
    }
  }
}
