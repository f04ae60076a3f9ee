import { noSwipeBack, type ScreenTable } from '@/components/page/screenTable'

const screens: ScreenTable = {
  OmTasks: {},
  OmTaskDetail: { subject: ['taskId'] },
  MaintenanceEvaluation: { subject: ['taskId'] },
  MsTodoList: {},
  TodoEditor: { subject: ['editType', 'taskId'] },
  DevOpsLog: {},
  EditDevOpsLog: { subject: ['id'], options: noSwipeBack },
  DevOpsDetail: { subject: ['id'] },
  OmManagement: {},
  RelatedOperators: {},
  TodoCenter: {},
  TodoDetail: { subject: ['todoId', 'id'] },
  TodoNotification: {},
}
export default screens
