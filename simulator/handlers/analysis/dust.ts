import { groups } from '@/services/endpoints/groups'
import type { CleanRecommend } from '@/services/endpoints/monitoring.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { dateText } from '../../world/clock'
import { siteAt } from '../../world/stations'

const { dust, pvMonitor } = groups['3.0']

function recommend({ world, stations }: Call, id: string): CleanRecommend {
  const site = siteAt(stations, id)
  if (!site) throw failure('A0404', '电站不存在')
  const advice = world.cleanings.adviceFor(site.station)
  if (!advice) return { accessCleanRecommendFlag: false }
  return {
    accessCleanRecommendFlag: true,
    cleanRecommendCycleCode: advice.code,
    latestCleanDate: advice.latest ? `${dateText(advice.latest.day)} 00:00:00` : null,
    nextCleanRecommendDate: `${dateText(advice.next)} 00:00:00`,
  }
}

serve(dust.cleanRecommends, (call) => recommend(call, call.text('stationId')))
serve(pvMonitor.cleanRecommends, (call) => recommend(call, call.text('id')))
