import { noSwipeBack, type ScreenTable } from '@/components/page/screenTable'

const screens = {
  OmTasks: { load: () => import('./OmTasks/OmTasks') },
  OmTaskDetail: { load: () => import('./OmTaskDetail/OmTaskDetail'), subject: ['taskId'] },
  MaintenanceEvaluation: { load: () => import('./MaintenanceEvaluation/MaintenanceEvaluation'), subject: ['taskId'] },
  MsTodoList: { load: () => import('./MsTodoList/MsTodoList') },
  TodoEditor: {
    load: () => import('./TodoEditor/TodoEditor'),
    isForm: true,
    subject: ['editType', 'taskId', 'alarmId', 'warningId'],
  },
  DevOpsLog: { load: () => import('./DevOpsLog/DevOpsLog') },
  EditDevOpsLog: {
    load: () => import('./EditDevOpsLog/EditDevOpsLog'),
    subject: ['type', 'id', 'stationId', 'deviceSimpleInfoList'],
    options: noSwipeBack,
    isForm: true,
  },
  DevOpsDetail: { load: () => import('./DevOpsDetail/DevOpsDetail'), subject: ['id'] },
  OmManagement: { load: () => import('./OmManagement/OmManagement') },
  RelatedOperators: { load: () => import('./RelatedOperators/RelatedOperators') },
  TodoCenter: { load: () => import('./TodoCenter/TodoCenter') },
  TodoDetail: { load: () => import('./TodoDetail/TodoDetail'), subject: ['id'] },
  TodoNotification: { load: () => import('./TodoNotification/TodoNotification') },
} satisfies ScreenTable
export default screens
