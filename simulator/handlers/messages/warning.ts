import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import { allUnlessPaged, answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { DAY } from '../../world/clock'
import { warningRecord } from './warningRecord'

const { warning } = groups['3.0']

/** So long warnings are listed. */
const LISTED = 90 * DAY

serve(
  warning.index,
  (call) => {
    const { world, stations, page } = call
    const warnings = world.warnings.since(stations, world.clock.now() - LISTED)
    const found = answerTo(warnings, allUnlessPaged(page), {
      relieveFlag: ({ end }) => end !== undefined,
      stationName: ({ incident: { system } }) => [system.station.name, system.name],
    })
    return { ...found, dataList: found.dataList.map((entry) => warningRecord(entry, call)) }
  },
  { ignores: ['resolvedFlag'] },
)

serve(warning.show, (call) => {
  const found = call.world.warnings.find(call.text('warningId'), call.stations)
  if (!found) throw failure('A0404', '预警不存在')
  return warningRecord(found, call)
})
