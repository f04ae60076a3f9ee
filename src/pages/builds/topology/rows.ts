import type { Transformer } from '@/services/endpoints/builds.records'
import { entriesOf } from '@/utils/entriesOf'
import type { Cycle } from '../StationBuildCycle/cycle'

export const ELE_METER_TYPE = { grid: '关口表', load: '负载表' }

export const newRow = (): Transformer => ({ electricMeterType: 'grid', gridCabinetCount: 0 })

/** As the user has changed them, else as the platform keeps them; there is always a first one. */
export function rowsOf({ draft, content }: Pick<Cycle, 'draft' | 'content'>): readonly Transformer[] {
  const saved = entriesOf(content?.transformers)
  return draft ?? (saved.length > 0 ? saved : [newRow()])
}

export const cabinetsIn = (rows: readonly Transformer[]) =>
  rows.reduce((sum, { gridCabinetCount }) => sum + (Number(gridCabinetCount) || 0), 0)

/** Whether every meter of a grid cabinet has its place already. */
export const banCellAdd = (rows: readonly Transformer[], total = 0) => cabinetsIn(rows) >= total

export const banCellMinus = (count?: number) => !count || count <= 0
