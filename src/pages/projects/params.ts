import type { ContractManagerParams } from './ContractManager/ContractManager'
import type { FileUpLoadParams } from './fileUpLoad/fileUpLoad'
import type { ProjectScheduleParams } from './ProjectSchedule/ProjectSchedule'
import type { PeriodPagesParams } from './periods/PeriodPages'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      projectAgent: PeriodPagesParams
      fileUpLoad: FileUpLoadParams
      ProjProgress: PeriodPagesParams
      ProjectSchedule: ProjectScheduleParams
      ContractManager: ContractManagerParams
    }
  }
}
