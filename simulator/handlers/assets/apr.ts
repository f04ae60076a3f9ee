import type { AprCosts } from '@/services/endpoints/assets.records'
import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import { round } from '../../http/figures'
import { pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import { dateText, dayOf } from '../../world/clock'
import type { StationReturn } from '../../world/costs'
import { peakPowerOf } from '../../world/stations'

const { apr } = groups['2.0']

/** Percent of the costs that come back within a year. */
const yieldOf = ({ rate = 0, days }: StationReturn) => (days > 0 ? round((100 * rate * 365) / days) : 0)

serve(apr.index, ({ world, stations, page }) => {
  const rows = stations.map((station) => {
    const state = world.costs.returnOf(station)
    return { station, ...state, yearYield: yieldOf(state) }
  })
  const { dataList, ...rest } = pageOf(
    rows.toSorted((one, other) => other.yearYield - one.yearYield),
    page,
  )
  return {
    ...rest,
    dataList: dataList.map(({ station: { id, name, place, systems }, costs, profit, days, yearYield }) => ({
      station: {
        id,
        name,
        location: { adm1: place.province, adm2: place.city },
        powerCapacity: 1000 * peakPowerOf(systems),
      },
      yearYield,
      productDayCount: Math.floor(days),
      productTime: days > 0 ? dateText(dayOf(Math.min(...systems.map(({ since }) => since)))) : null,
      totalProfitAmt: round(profit),
      cost: costs && {
        constructionAmt: costs.construction,
        loanInterestAmt: costs.financing,
        operationAmt: costs.maintenance,
      },
    })),
  }
})

serve(apr.update, ({ world, station, number }) => {
  const amount = (name: keyof AprCosts) => {
    const value = number(name)
    if (!(value >= 0)) throw failure('A0400', '成本金额有误')
    return value
  }
  const asked = station('stationId')
  world.costs.save(asked, {
    construction: amount('constructionAmt'),
    maintenance: amount('operationAmt'),
    financing: amount('loanInterestAmt'),
  })
  const state = world.costs.returnOf(asked)
  return {
    productDayCount: Math.floor(state.days),
    yearYield: yieldOf(state),
    expectedBackYearCount: state.paybackDays === undefined ? null : round(state.paybackDays / 365),
  }
})
