import type { Bill } from '../../world/bills'
import { dateText, dayOf } from '../../world/clock'

export const statementFacts = ({ system, month }: Bill) => ({
  stationName: system.station.name,
  customName: system.station.owner,
  agreementName: `${system.name}能源管理协议`,
  settlementTicketTime: dateText(dayOf(month.to)),
  settlementStartTime: dateText(dayOf(month.from)),
  settlementEndTime: dateText(dayOf(month.to) - 1),
})
