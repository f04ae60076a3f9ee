import { groups } from '@/services/endpoints/groups'
import type { SettlementDetail } from '@/services/endpoints/statements.records'
import type { Endpoint } from '@/services/endpoints/types'
import { MISSING } from '@/utils/number'
import type { PerWorkspace } from '@/workspace/types'
import { fullPeriod, shortPeriod } from '../statement/writePeriod'

interface StatementLook {
  source: Endpoint<SettlementDetail>
  titleOf: (statement: SettlementDetail) => string
  writePeriod: (statement: SettlementDetail) => string
  /** Whether a statement can be saved and confirmed. */
  hasActions: boolean
}

export const looks: PerWorkspace<StatementLook> = {
  '3.0': {
    source: groups['3.0'].billsV2.show,
    titleOf: ({ displayProjectName }) => displayProjectName || MISSING,
    writePeriod: shortPeriod,
    hasActions: true,
  },
  '2.0': {
    source: groups['2.0'].bills.getBillDetail,
    titleOf: ({ stationName }) => stationName ?? '',
    writePeriod: fullPeriod,
    hasActions: false,
  },
}
