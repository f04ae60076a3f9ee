import { isPvBill } from '../../simulator/world/bills'
import { dateText, dayOf } from '../../simulator/world/clock'
import { amountOf } from '../../simulator/world/statements'
import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, stations }) => {
  const bills = world.bills.of(stations, 1)
  const bill = bills.find(isPvBill)
  return {
    AccountBillDetail: { id: bill?.id },
    StoreBillDetail: { id: bills.find((one) => !isPvBill(one))?.id },
    SettlementBillDetails: {
      billInfo: bill && {
        settlementId: bill.id,
        stationName: bill.system.station.name,
        status: 10,
        userTenantName: bill.system.station.owner,
        totalPayAmount: amountOf(world.energy, bill).toFixed(2),
        platformServiceChargeAmount: '0.00',
        beginDate: dateText(dayOf(bill.month.from)),
        endDate: dateText(dayOf(bill.month.to) - 1),
      },
    },
  }
}
export default params
