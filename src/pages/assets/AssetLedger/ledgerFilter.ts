import type { QueryCondition } from '@/services/endpoints/paging'
import type { DistrictOption } from '@/services/endpoints/stations.records'
import { type ConstructionCode, ConstructionStatusMap } from '@/utils/codes/construction'

export interface LedgerFilter {
  /** Nothing chosen means all. */
  status?: ConstructionCode
  area?: DistrictOption
}

const everyStatus = Object.keys(ConstructionStatusMap)

export function conditionsFor({ status, area }: LedgerFilter): QueryCondition[] {
  const byStatus = {
    column: 'statusOfConstruction',
    matchType: 'In',
    matchValue: status ? [status] : everyStatus,
  } as const
  return area ? [byStatus, { column: 'adcode', matchType: 'Equals', matchValue: area.value }] : [byStatus]
}
