import type { EarlyWarningRecord } from '@/services/endpoints/messages.records'
import { round } from '../../http/figures'
import { timeText } from '../../world/clock'
import type { Warning } from '../../world/warnings'
import type { World } from '../../world/world'

/** An early warning with all that its page tells. It stays inefficient until it is over, or somebody is to see to it. */
export function warningRecord({ id, incident, start, end, performanceRatio, lost }: Warning, world: World) {
  const { station } = incident.system
  const ended = end === undefined ? undefined : timeText(end)
  const open = world.tasks.isTaken(incident) ? 50 : 0
  return {
    warningId: id,
    stationId: station.id,
    stationName: station.name,
    warningTypeName: incident.name,
    occurTime: timeText(start),
    stopTime: ended,
    status: ended ? 100 : open,
    performanceRatio: round(performanceRatio, 4),
    eventOccurDate: timeText(start),
    eventRealStopDate: ended,
    energyLostList: [
      { typeDescription: '灰尘遮挡损失', lossValue: round(lost.dust) },
      { typeDescription: '组串掉串损失', lossValue: round(lost.strings) },
    ],
  } satisfies EarlyWarningRecord
}
