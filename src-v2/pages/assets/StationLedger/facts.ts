import { codedFact, type LedgerFact, plainFact, siteFacts } from '@/pages/assets/StationLedger/facts'
import type { LedgerStationDetail } from '@/services/endpoints/ledger.records'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'

export const stationFacts = (station: NonNullable<LedgerStationDetail['stationBasicInfo']>) => [
  plainFact(station.stationAlia),
  codedFact(station.stationType),
  plainFact(station.projectNo),
  ...siteFacts(station),
]

/** Here a station is one PV system. */
export function systemFacts({ stationDPVInfo, operateInfo }: LedgerStationDetail): LedgerFact[] {
  const { dpvType, roofType, productionTime, gridLevel } = stationDPVInfo ?? {}
  return [
    codedFact(dpvType),
    codedFact(operateInfo?.consumptionType),
    { title: '项目公司', content: operateInfo?.projectCompanyName || MISSING },
    codedFact(roofType),
    { ...plainFact(productionTime), content: getMoment(productionTime?.attributeValue, 'YYYY/MM/DD') },
    codedFact(gridLevel),
  ]
}
