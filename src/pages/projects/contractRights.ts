import type { PerWorkspace } from '@/workspace/types'

interface ContractRights {
  /** Permissions that the user needs; without one everybody may. */
  add?: string
  edit?: string
}

export const contractRights: PerWorkspace<ContractRights> = {
  '3.0': {},
  '2.0': { add: 'ProjectFunding_Add', edit: 'ProjectFunding_Edit' },
}
