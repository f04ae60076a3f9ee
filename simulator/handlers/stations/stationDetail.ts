import type { DailyCurveType } from '@/services/endpoints/dailyCurves.records'
import { groups } from '@/services/endpoints/groups'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { wholeSpans } from '../../world/calendar'
import { momentAt, timeText } from '../../world/clock'

const tags: Record<DailyCurveType, string> = {
  profit: 'profitTotalPVTenant',
  elec: 'eTotalHold',
  selfUse: 'selfUseRate',
}

/** Day by day, from the station's first to yesterday at most. */
serve(groups['3.0'].stationDetail.curves, ({ world: { clock, energy }, station, text, list }) => {
  const { systems } = station('stationId')
  const since = Math.min(...systems.map((system) => system.since))
  const range = {
    from: Math.max(since, momentAt(`${text('beginDateTime')} 00:00:00`)),
    to: momentAt(`${text('endDateTime')} 00:00:00`),
  }
  const days = wholeSpans(clock, 'day', range)
  return {
    dataList: (list('queryTypes') as DailyCurveType[]).map((type) => ({
      type,
      dataList: days.map((day) => ({
        dateTime: timeText(day.from),
        value: round(energy.tag(tags[type], systems, day)),
      })),
    })),
  }
})
