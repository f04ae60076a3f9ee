/*
 * Turns the attributes of a station into pairs of title and text, ready for the rows of the
 * ledger. The readers differ only in the field they take and pass through factOf, which puts
 * MISSING for an absent attribute, name or value. No fact is dropped, so the number and order of
 * rows stay the same for each station.
 */
import type { LedgerAttribute, LedgerSite, LedgerStationBasic } from '@/services/endpoints/ledger.records'
import { convertComplexPower, toFixedWithoutRounding } from '@/utils/convert'
import { MISSING } from '@/utils/number'

export interface LedgerFact {
  title: string
  content?: string
}

type Read = (attribute: LedgerAttribute) => unknown

/** A fact under the name that the platform gives it. */
const factOf = (attribute: LedgerAttribute | null | undefined, read: Read): LedgerFact => ({
  title: attribute?.attributeName || MISSING,
  content: String((attribute && read(attribute)) || MISSING),
})

export const plainFact = (attribute?: LedgerAttribute | null) =>
  factOf(attribute, ({ attributeValue }) => attributeValue)

/**
 * For values stored as codes: 'pv' is shown by its name, '光伏'.
 */
export const codedFact = (attribute?: LedgerAttribute | null) =>
  factOf(attribute, ({ attributeValueName }) => attributeValueName)

/** Degrees with six decimals. */
const coordinate = (attribute?: LedgerAttribute | null) =>
  factOf(attribute, ({ attributeValue }) => {
    // NaN and 0 are both falsy and end as MISSING in factOf. Other values are cut, not rounded:
    // 31.1234567 becomes 31.123456.
    const degrees = Number(attributeValue)
    return degrees && toFixedWithoutRounding(degrees, 6)
  })

/** Where a station stands, and what feeds in there. */
export const siteFacts = ({ projCap, stationAddress, longitude, latitude }: LedgerSite): LedgerFact[] => [
  { title: '变压器容量', content: convertComplexPower(projCap).join(' ') },
  plainFact(stationAddress),
  coordinate(longitude),
  coordinate(latitude),
]

export const stationFacts = (station: LedgerStationBasic) => [
  plainFact(station.stationAlia),
  codedFact(station.stationElements),
  ...siteFacts(station),
]
