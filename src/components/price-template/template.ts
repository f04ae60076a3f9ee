import type { AllocateInfo, PriceGroup, PriceTemplate } from '@/services/endpoints/bills.records'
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

const withoutPrice = ({ categoryCode, priceInfoList }: PriceGroup): PriceGroup => ({
  categoryCode,
  priceInfoList: entriesOf(priceInfoList).map(({ periodType }) => ({ periodType })),
})

/** What another time had prices for: so the cards stand still until those of the present one have come. */
export const withoutPrices = ({ emcPriceList, costPrice, gridPrice }: PriceTemplate = {}): PriceTemplate => ({
  emcPriceList: entriesOf(emcPriceList).map(withoutPrice),
  costPrice: withoutPrice(costPrice ?? {}),
  gridPrice: gridPrice && withoutPrice(gridPrice),
})
