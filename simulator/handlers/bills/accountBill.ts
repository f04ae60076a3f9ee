import { groups } from '@/services/endpoints/groups'
import { pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import { isPvBill } from '../../world/bills'
import { statementFacts } from './facts'

serve(groups['2.0'].accountBill.getAccountBillList, ({ world, stations, page }) => {
  const statements = world.bills.lately(stations).filter(isPvBill)
  const { dataList, ...rest } = pageOf(statements, page)
  return { ...rest, dataList: dataList.map((bill) => ({ id: bill.id, ...statementFacts(bill) })) }
})
