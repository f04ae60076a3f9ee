import type { AllocateInfo, PriceTemplate } from '@/services/endpoints/bills.records'
import { entriesOf } from '@/utils/entriesOf'

/** How investor and site share what a storage earns; nothing unless both have a share. */
export function sharesOf({ allocateInfoList }: PriceTemplate): string {
  const shareOf = (type: AllocateInfo['allocateType']) => {
    const rate = entriesOf(allocateInfoList).find(({ allocateType }) => allocateType === type)?.rate
    return typeof rate === 'number' ? Number((100 * rate).toFixed(2)) : 0
  }
  const [investor, user] = [shareOf('investor'), shareOf('powerUser')]
  return investor && user ? `（分成比例：资方${investor}%、用能方${user}%）` : ''
}
