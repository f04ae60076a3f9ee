import { groups } from '@/services/endpoints/groups'
import type { Ranking, RankingEntry } from '@/services/endpoints/home.records'
import type { Call } from '../../http/call'
import { answerTo, elsewhere, matching, valueFor } from '../../http/paging'
import { serve } from '../../http/routes'
import { spanAround } from '../../world/calendar'
import { dayOf, momentAt } from '../../world/clock'
import { places } from '../../world/places'
import { dailyHours, profitPerKWh, rank } from '../../world/rankings'
import type { System } from '../../world/stations'

const { scoreRank } = groups['3.0']

const systemColumns = {
  month: elsewhere,
  systemType: ({ type }: System) => type,
  areaBelong: ({ station: { place } }: System) => `${place.province}${place.city}`,
} as const

const entryColumns = {
  month: elsewhere,
  systemType: elsewhere,
  areaBelong: elsewhere,
  value: ({ value }: RankingEntry) => value,
} as const

/** Ranks the systems of one type and region by a figure of a month. */
function rankSystems({ page, world, systems }: Call, figure: typeof profitPerKWh): Ranking {
  const month = spanAround(dayOf(momentAt(`${valueFor(page, 'month')}-01 00:00:00`)), 'month')
  const entries = rank(world, matching(systems, page, systemColumns), (system) => [system], figure, month).map(
    ({ subject: system, place, value }) => ({
      rankingNo: place,
      stationId: system.station.id,
      stationName: system.station.name,
      systemId: system.id,
      systemName: system.name,
      value,
    }),
  )
  return answerTo(entries, page, entryColumns)
}

serve(scoreRank.profitRanking, (call) => rankSystems(call, profitPerKWh))
serve(scoreRank.electricityRanking, (call) => rankSystems(call, dailyHours))

serve(scoreRank.allProvincesCities, () => ({
  dataList: [...new Set(places.map(({ province }) => province))].map((name) => {
    const cities = places.filter(({ province }) => province === name)
    return {
      name,
      adcode: `${String(cities[0]?.code).slice(0, 2)}0000`,
      citydistrictList: cities.map(({ city, code }) => ({ name: city, adcode: code })),
    }
  }),
}))
