/*
 * Advises when to clean the panels of a station and tells what past cleanings brought. The short
 * advice is served under two endpoints that differ in the name of the id; the longer record adds
 * costs and payback. Advice and history come from the world's cleanings, and days are written as
 * midnight times.
 */
import { groups } from '@/services/endpoints/groups'
import type { CleanRecommend } from '@/services/endpoints/monitoring.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { type Day, dateText } from '../../world/clock'
import { siteAt } from '../../world/stations'

const { dust, pvMonitor } = groups['3.0']

/**
 * Compares with undefined because day 0 is a valid day that a test for truth would lose.
 */
const timeOf = (day?: Day) => (day === undefined ? null : `${dateText(day)} 00:00:00`)

function stationOf({ stations }: Call, id: string) {
  // The search covers the stations of the call, so an id outside them fails with A0404.
  const site = siteAt(stations, id)
  if (!site) throw failure('A0404', '电站不存在')
  return site.station
}

function recommend(call: Call, id: string): CleanRecommend {
  const advice = call.world.cleanings.adviceFor(stationOf(call, id))
  // No advice is a regular answer, not a failure: the flag is false and the dates are left out.
  if (!advice) return { accessCleanRecommendFlag: false }
  return {
    accessCleanRecommendFlag: true,
    cleanRecommendCycleCode: advice.code,
    latestCleanDate: timeOf(advice.latest?.day),
    nextCleanRecommendDate: timeOf(advice.next),
  }
}

serve(dust.cleanRecommends, (call) => recommend(call, call.text('stationId')))
serve(pvMonitor.cleanRecommends, (call) => recommend(call, call.text('id')))

serve(dust.cleanRecords, (call) => {
  const { clock, cleanings } = call.world
  const station = stationOf(call, call.text('station_id'))
  const advice = cleanings.adviceFor(station)
  // Without advice the name is still given, so the page has its title.
  if (!advice) return { stationName: station.name }
  const { code, latest, next, nextCost, nextPaybackDays } = advice
  // A station may have advice but no cleaning yet; the latest figures are then undefined and its
  // date null. Payback is rounded up to full days, 12.1 to 13. A recommended day that has passed
  // counts as 0 days away, not as a negative number.
  return {
    stationName: station.name,
    cleanRecommendCycleCode: code,
    latestCleanDate: timeOf(latest?.day),
    latestCleanCost: latest?.cost,
    latestCleanTotalBenefit: latest && round(latest.gain),
    latestCleanPaybackDays: latest?.paybackDays && Math.ceil(latest.paybackDays),
    nextCleanRecommendDate: timeOf(next),
    nextCleanRecommendDays: Math.max(0, next - clock.today()),
    nextCleanCost: nextCost,
    nextCleanPaybackDays: nextPaybackDays && Math.ceil(nextPaybackDays),
  }
})

serve(dust.historyCleanRecords, (call) => {
  const station = stationOf(call, call.text('station_id'))
  // One cleaning may take several days, hence a start and an end.
  return {
    dataList: call.world.cleanings.of(station).map(({ day, lastDay, gain }) => ({
      startDate: timeOf(day),
      endDate: timeOf(lastDay),
      cleanTotalBenefit: round(gain),
    })),
  }
})
