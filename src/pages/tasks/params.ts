import type { TodoEditorParams } from '@/components/task/editorParams'
import type { DevOpsLogRecord } from '@/services/endpoints/tasks.records'
import type { DevOpsLogParams } from './DevOpsLog/DevOpsLog'
import type { EditDevOpsLogParams } from './EditDevOpsLog/EditDevOpsLog'
import type { MaintenanceEvaluationParams } from './MaintenanceEvaluation/MaintenanceEvaluation'
import type { OmTaskDetailParams } from './OmTaskDetail/TaskDetailPage'
import type { OmTasksParams } from './OmTasks/OmTasks'
import type { RelatedOperatorsParams } from './RelatedOperators/RelatedOperators'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      DevOpsDetail: DevOpsLogRecord
      DevOpsLog: DevOpsLogParams | undefined
      EditDevOpsLog: EditDevOpsLogParams
      MaintenanceEvaluation: MaintenanceEvaluationParams
      OmTaskDetail: OmTaskDetailParams
      OmTasks: OmTasksParams | undefined
      RelatedOperators: RelatedOperatorsParams
      TodoDetail: { id: string | number }
      TodoEditor: TodoEditorParams
    }
  }
}
