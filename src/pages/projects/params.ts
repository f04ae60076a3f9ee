import type { AddressSearchParams } from './AddressSearch/AddressSearch'
import type { ContractEditParams } from './ContractEdit/ContractEdit'
import type { ContractManagerParams } from './ContractManager/ContractManager'
import type { FileUpLoadParams } from './fileUpLoad/fileUpLoad'
import type { ProjectScheduleParams } from './ProjectSchedule/ProjectSchedule'
import type { PeriodPagesParams } from './periods/PeriodPages'
import type { TenantCreateParams } from './TenantCreate/TenantCreate'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      projectAgent: PeriodPagesParams
      fileUpLoad: FileUpLoadParams
      ProjProgress: PeriodPagesParams
      ProjectSchedule: ProjectScheduleParams
      ContractManager: ContractManagerParams
      ContractEdit: ContractEditParams
      AddressSearch: AddressSearchParams
      TenantCreate: TenantCreateParams
    }
  }
}
