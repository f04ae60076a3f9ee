/*
 * Turns a system with its list of coded attributes into the texts of a card. The attributes are
 * first keyed by code, then read one by one, with MISSING for those that are absent. The kind of
 * system decides the layout: storage shows its energy and three columns, any other kind its power
 * and a single line with the connection date.
 */
import type { LedgerAttribute, LedgerSystem } from '@/services/endpoints/ledger.records'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { unitConvert } from '@/utils/convert'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { keyBy } from '@/utils/keyBy'
import { MISSING, s2n } from '@/utils/number'
import { activePower, capacity } from '@/utils/scaleTables'

const { DistributedPV, EssStation } = SYSTEM_TYPE_ENUM

/** The kinds of systems that the ledger shows, in this order. */
export const LEDGER_SYSTEM_TYPES = [
  { label: '光伏系统', key: DistributedPV },
  { label: '储能系统', key: EssStation },
] as const

export type LedgerSystemType = (typeof LEDGER_SYSTEM_TYPES)[number]['key']

interface SystemFigure {
  label: string
  value: string
  unit?: string
}

export interface SystemCardModel {
  /**
   * The raw code of the state, not a text; ConstructionState receives it as it is.
   */
  title: string
  /** Whether it runs already. */
  construction: unknown
  tags: string[]
  /** Below each other. */
  lines: SystemFigure[]
  /** Side by side. */
  columns: SystemFigure[]
  comment?: string
}

/** By the codes of what is told of a system. */
type Facts = Partial<Record<string, LedgerAttribute>>

export function systemCard({ systemName, systemType, attributes }: LedgerSystem): SystemCardModel {
  const facts: Facts = keyBy(entriesOf(attributes), 'attributeCode')
  // Uses || so that an empty text also reads MISSING, not just an absent attribute.
  const textOf = (code: string) => String(facts[code]?.attributeValue || MISSING)
  // Shared by both layouts: a line for PV, the middle column for storage.
  const connected = { label: '并网时间', value: getMoment(facts.ProductionTime?.attributeValue, 'YYYY/MM/DD') }
  const isStorage = systemType === EssStation
  return {
    title: systemName || MISSING,
    construction: facts.StatusOfConstruction?.attributeValue,
    tags: [facts.ProjectType?.attributeValueName || MISSING, `装机容量${isStorage ? energyOf(facts) : powerOf(facts)}`],
    lines: isStorage ? [] : [connected],
    columns: isStorage
      ? [
          { label: '额定充放电倍率', value: textOf('ChargeRate') },
          connected,
          { label: '并网等级', ...levelOf(textOf('GridLevel')) },
        ]
      : [],
    comment: String(facts.Note?.attributeValue || ''),
  }
}

/** As large as they were built, without a rounded digit. */
function powerOf({ FinishedPowerCapacity: built }: Facts) {
  // The value is read as watts: 500,000 gives 500kW and 2,500,000 gives 2.5MW. retain stands after
  // the spread so that it overrides whatever the table sets.
  const { value, unit } = unitConvert(s2n(built?.attributeValue), 'W', { ...activePower, retain: 0 })
  return `${value}${unit}`
}

function energyOf({ RatedCapacity: rated }: Facts) {
  // Starts from kWh, not Wh: 1500 gives 1.5MWh.
  const { value, unit } = unitConvert(s2n(rated?.attributeValue), 'kWh', { ...capacity, retain: 0 })
  return `${value}${unit}`
}

/** A voltage such as "0.4kV". */
const levelOf = (text: string) => ({
  value: /\d+(\.\d+)?/.exec(text)?.[0] ?? MISSING,
  unit: text.replace(/[^a-z]/gi, ''),
})
